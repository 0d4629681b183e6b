/*
 * Holds the photos of a review form and adds or removes them. Adding runs in a fixed order: ask
 * for permission, let the user pick, check the photo, then append it; each step can end the
 * attempt.
 */
import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {openAppSettings} from '@/platform/links';
import {pickPhoto} from '@/platform/photoPicker';

import {MOST_PHOTOS, photoProblem, type ReviewPhoto} from './reviewPhotos';

/** The photos of a new review. The gallery permission is requested before each pick. */
export function useUploadImage(given: () => ReviewPhoto[]) {
  // `given` is passed as an initializer, so its result is used for the first render only.
  const [photos, setPhotos] = useState(given);
  const addMessage = useAddMessage();

  const addPhoto = async () => {
    const {permissionsService} = Services;
    await permissionsService.requestFilesPermissionsStatus();
    if (!permissionsService.getFilesPermissions) {
      addMessage(
        t('product:addReviewFormStrings:deniedAccessOnUpload'),
        'error',
        'Setari',
        () => void openAppSettings(),
      );
      return;
    }
    // Files that can't be read are ignored.
    const photo = await pickPhoto().catch(() => undefined);
    // Without a photo there is nothing to report, so the list stays as it is.
    if (!photo) {
      return;
    }
    const problem = photoProblem(photo);
    if (problem) {
      addMessage(problem, 'error');
    } else {
      // The updater works on the current list, because it may have changed while the picker was
      // open. With five photos already there, the slice drops the new one.
      setPhotos(current => [...current, photo].slice(0, MOST_PHOTOS));
    }
  };

  return {
    photos,
    addPhoto: () => void addPhoto(),
    removePhoto: (position: number) => setPhotos(current => current.filter((_, index) => index !== position)),
  };
}
