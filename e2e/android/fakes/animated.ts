/*
 * Ends native animations on the runtime's clock, without computing any value in between. A start
 * stores its finish callback under the animation's id, and either the timer or a stop takes it out
 * again and calls it.
 */
import { absent, type Fake, ignored } from './fake';

type Finish = (result: { finished: boolean; value?: number }) => void;
type Config = { frames?: number[]; iterations?: number; toValue?: number };

const FRAME = 1000 / 60;

/** Animations of the native driver. Each has no effect until its duration is over, and then jumps to its end. */
export const animated: Fake = ({ clock }) => {
  const running = new Map<number, Finish>();
  const end = (id: number, finished: boolean, value?: number) => {
    // The callback leaves the map before it runs, so the later of timer and stop finds nothing and
    // doesn't call it twice.
    const finish = running.get(id);
    running.delete(id);
    finish?.({ finished, value });
  };
  return {
    startAnimatingNode(id: number, _node: number, config: Config, finish: Finish) {
      running.set(id, finish);
      const isEndless = config.iterations === -1;
      // Three frames last 3 * 1000 / 60 = 50 ms; without `frames`, 30 are assumed, which is 500
      // ms. An endless animation gets no timer, so only a stop finishes it.
      if (!isEndless) clock.after((config.frames?.length ?? 30) * FRAME, () => end(id, true, config.toValue));
    },
    stopAnimation: (id: number) => clock.after(0, () => end(id, false)),
    ...absent('queueAndExecuteBatchedOperations'),
    ...ignored(
      'addAnimatedEventToView',
      'addListener',
      'connectAnimatedNodes',
      'connectAnimatedNodeToView',
      'createAnimatedNode',
      'disconnectAnimatedNodeFromView',
      'disconnectAnimatedNodes',
      'dropAnimatedNode',
      'finishOperationBatch',
      'getValue',
      'removeAnimatedEventFromView',
      'removeListeners',
      'restoreDefaultValues',
      'setAnimatedNodeValue',
      'startListeningToAnimatedNodeValue',
      'startOperationBatch',
      'stopListeningToAnimatedNodeValue',
      'updateAnimatedNodeConfig',
    ),
  };
};
