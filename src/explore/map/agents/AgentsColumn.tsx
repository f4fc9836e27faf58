import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Popover } from '../../../kit/dialogs/Popover';
import { colors } from '../../../kit/theme/colors';
import { strings } from '../../../reference/exploreTexts';

const runsWithHint = 3;
const hintTime = 10_000;

interface AgentsColumnProps {
  /** The hint's time runs while the column is hidden, too. */
  isShown: boolean;
  /** How often the app has been started. */
  runs: number;
  children: ReactNode;
}

/** The place of the agents at the foot of a map. In the first runs a hint says who they are. */
export function AgentsColumn({ isShown, runs, children }: AgentsColumnProps) {
  const isNew = runs <= runsWithHint;
  const [isHintOver, setIsHintOver] = useState(false);
  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => setIsHintOver(true), hintTime);
    return () => clearTimeout(timer);
  }, [isNew]);

  if (!isShown) return null;
  return (
    <View pointerEvents="box-none" style={styles.column}>
      {isNew && (
        <Popover
          text={strings.this_area_agents}
          textSize={12}
          textColor={colors.dark}
          popoverBackgroundColor={colors.white}
          trienglePos="bottomCenter"
          top={-55}
          hidePopover={isHintOver}
        />
      )}
      {children}
    </View>
  );
}

const WIDTH = 200;

const styles = StyleSheet.create({
  column: { position: 'absolute', bottom: 15, left: '50%', width: WIDTH, marginLeft: -WIDTH / 2, alignItems: 'center' },
});
