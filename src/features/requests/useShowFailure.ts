import {showFailure} from './showFailure';

export const useShowFailure = () => showFailure;
