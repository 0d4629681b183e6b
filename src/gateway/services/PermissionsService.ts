import {permissions} from '@/platform/permissions';

export class PermissionsService {
  private filesPermissionsStatus = false;

  /** Whether the last request for gallery access was granted. */
  get getFilesPermissions(): boolean {
    return this.filesPermissionsStatus;
  }

  async requestFilesPermissionsStatus(): Promise<void> {
    const status = await permissions.request('photos').catch(() => 'unavailable');
    this.filesPermissionsStatus = status === 'granted';
  }
}
