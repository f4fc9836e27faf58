/*
 * Holds the picture, title and text that the landing page and the wizard's first step share.
 */
import { ImageCatalogue } from '../../kit/pictures/images';
import type { Introduction } from '../../kit/steps/LandingHead';

export const introduction: Introduction = {
  picture: ImageCatalogue.advertisementVectorImage,
  title: 'ثبت سریع آگهی',
  text: 'تنها با اختصاص چند دقیقه زمان، آگهی خود را به رایگان در معرض دید هزاران مشتری قرار دهید.',
};
