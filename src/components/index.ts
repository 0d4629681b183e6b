export {VMButton} from './VMButton/VMButton';
export {VMCheckbox} from './VMCheckbox/VMCheckbox';
export {VMHeroCard} from './VMHeroCard/VMHeroCard';
export {VMIcon} from './VMIcon/VMIcon';
export {VMIconFont} from './VMIconFont/VMIconFont';
export {VMPopUp} from './VMPopUp/VMPopUp';
