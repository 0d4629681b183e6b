import {permissions} from '@/platform/permissions';

export class PermissionsService {
  private filesPermissionsStatus = false;

  /** Whether the last request opened the photo gallery to the app. */
  get getFilesPermissions(): boolean {
    return this.filesPermissionsStatus;
  }

  async requestFilesPermissionsStatus(): Promise<void> {
    const status = await permissions.request('photos').catch(() => 'unavailable');
    this.filesPermissionsStatus = status === 'granted';
  }
}
