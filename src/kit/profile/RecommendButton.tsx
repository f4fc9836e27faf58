import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Listed } from '../../agent/types';
import { useCall } from '../../core/http/useCall';
import { type Thunk, useAppSelector } from '../../core/store/store';
import { RegisterModalComponent } from '../dialogs/signIn/RegisterModalComponent';
import { thumbsUpLargeGray, thumbsUpLargeWhite } from '../pictures/drawings';
import { EdgeButton } from './EdgeButton';

const TEXT = 'پیشنهاد می\u200cکنم';

interface RecommendButtonProps {
  of: Partial<Pick<Listed, 'is_suggested' | 'number_of_suggestions'>>;
  /** In the corner it has no text. */
  place?: 'middle' | 'corner';
  /** Creates the call that recommends them, or takes the recommendation back. */
  toggle: () => Thunk<Promise<unknown>>;
}

/** Recommends an agent or an agency. A guest is asked to sign up. Several quick presses count as one. */
export function RecommendButton({ of, place = 'middle', toggle }: RecommendButtonProps) {
  const isSignedIn = useAppSelector((state) => state.auth.user !== null);
  const [isAsking, setIsAsking] = useState(false);
  const { isRunning, send } = useCall();
  const count = of.number_of_suggestions ?? 0;
  return (
    <>
      <EdgeButton
        place={place}
        color={of.is_suggested ? 'red' : 'white'}
        text={place === 'middle' ? TEXT : undefined}
        count={count}
        aria-label={`${TEXT} ${count}`}
        aria-pressed={!!of.is_suggested}
        disabled={isRunning}
        ignoresDoubleTap
        onPress={() => (isSignedIn ? send(toggle()) : setIsAsking(true))}
      >
        <Image source={of.is_suggested ? thumbsUpLargeWhite : thumbsUpLargeGray} style={styles.thumb} />
      </EdgeButton>
      <RegisterModalComponent registerModalVisibility={isAsking} onHide={() => setIsAsking(false)} />
    </>
  );
}

const styles = StyleSheet.create({ thumb: { width: 18, height: 18 } });
