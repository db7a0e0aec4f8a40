import { ImagesBlock } from '../media/ImagesBlock';
import { block, type FormBlock } from './block';

/** How each block of the form is drawn, by the name that the server gives it. Other names are left out of the form. */
export const fieldMap: Record<string, FormBlock | undefined> = {
  Images: block(['images'], ImagesBlock, ['video']),
};
