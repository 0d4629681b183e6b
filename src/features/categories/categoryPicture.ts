import type {CatalogCategory} from '@/models/catalogue';
import {getImagePath} from '@/utils/images';

const PLACEHOLDER = '/media/catalog/category/Untitled-1_b8c8d091.jpg';

/** The picture of a category's tile. */
export const categoryPicture = ({thumbnail}: Pick<CatalogCategory, 'thumbnail'>) =>
  getImagePath(thumbnail || PLACEHOLDER);
