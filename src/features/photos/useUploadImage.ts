import {useRef, useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {openAppSettings} from '@/platform/links';
import {type PickedPhoto, pickPhoto} from '@/platform/photoPicker';

import {photoProblem} from './photoProblem';

/**
 * The photos of a form: those that it begins with, and those that are picked. The gallery permission is requested before
 * each pick. When there is room for one only, a picked photo takes the place of the one before.
 */
export function useUploadImage<Stored extends {uri: string} = never>(
  most: number,
  given: () => (Stored | PickedPhoto)[] = () => [],
) {
  const [photos, setPhotos] = useState(given);
  const addMessage = useAddMessage();
  /** Incremented when the form begins anew: a photo that is picked late isn't for it. */
  const round = useRef(0);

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
    const pickedIn = round.current;
    const photo = await pickPhoto().catch(() => undefined);
    if (!photo || pickedIn !== round.current) {
      return;
    }
    const problem = photoProblem(photo);
    if (problem) {
      addMessage(problem, 'error');
    } else {
      setPhotos(current => (most === 1 ? [photo] : [...current, photo].slice(0, most)));
    }
  };

  return {
    photos,
    addPhoto: () => void addPhoto(),
    clearPhotos: () => {
      round.current += 1;
      setPhotos([]);
    },
    removePhoto: (position: number) => setPhotos(current => current.filter((_, index) => index !== position)),
  };
}
