export {VMButton} from './VMButton/VMButton';
export {VMIconFont} from './VMIconFont/VMIconFont';
export {VMPopUp} from './VMPopUp/VMPopUp';
