import bubble1x68 from './bubble-1-68.png';
import bubble1x82 from './bubble-1-82.png';
import bubble1x98 from './bubble-1-98.png';
import bubble1x118 from './bubble-1-118.png';
import bubble1x142 from './bubble-1-142.png';
import bubble2x68 from './bubble-2-68.png';
import bubble2x82 from './bubble-2-82.png';
import bubble2x98 from './bubble-2-98.png';
import bubble2x118 from './bubble-2-118.png';
import bubble2x142 from './bubble-2-142.png';

/** By `bubbleName`. */
export const bubblePictures = {
  'bubble-1-68': bubble1x68,
  'bubble-1-82': bubble1x82,
  'bubble-1-98': bubble1x98,
  'bubble-1-118': bubble1x118,
  'bubble-1-142': bubble1x142,
  'bubble-2-68': bubble2x68,
  'bubble-2-82': bubble2x82,
  'bubble-2-98': bubble2x98,
  'bubble-2-118': bubble2x118,
  'bubble-2-142': bubble2x142,
};
