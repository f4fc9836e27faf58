/*
 * Supplies the picture, title and text that introduce the request form, typed for the landing head
 * to show.
 */
import { ImageCatalogue } from '../../../kit/pictures/images';
import type { Introduction } from '../../../kit/steps/LandingHead';

export const introduction: Introduction = {
  picture: ImageCatalogue.requestVectorImage,
  title: 'در خانه ای زندگی کنید که همیشه آرزو داشتید…',
  text: 'مشخصات ملک ایده آل خود را وارد کنید تا وارنو هر روز به صورت هوشمند املاک مناسب را به شما معرفی کند.',
};
