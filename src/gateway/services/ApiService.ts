/*
 * Gives the services that extend it one shared axios instance.
 */
import {orvikAxiosInstance} from '../orvikAxiosInstance';

export class ApiService {
  readonly apiClient = orvikAxiosInstance;
}
