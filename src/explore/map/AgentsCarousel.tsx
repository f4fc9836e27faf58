/*
 * Shows the avatars of agents at the bottom of the map, and for new users a hint above them. All
 * data is read from the store; the only local state is whether the time of the hint has run out.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../core/store/store';
import { Popover } from '../../kit/dialogs/Popover';
import { colors } from '../../kit/theme/colors';
import { strings } from '../../reference/exploreTexts';
import { maxZoomLevel } from '../../reference/geometry';
import { AgentAvatars } from './AgentAvatars';
import { useHasSelection } from './selection';

/**
 * Inclusive: the third run still has the hint, the fourth does not.
 */
const runsWithHint = 3;
const hintTime = 10_000;

/** The agents who work in the area that the map shows. */
export function AgentsCarousel() {
  const agents = useAppSelector(({ r }) => r.agent.view.agents.data);
  const isNear = useAppSelector(({ r }) => r.map.center_location.zoom >= maxZoomLevel);
  const isDrawMode = useAppSelector(({ r }) => r.map.is_draw_mode);
  const isNew = useAppSelector(({ r }) => r.user.number_of_runs <= runsWithHint);
  const hasSelection = useHasSelection();

  const [isHintOver, setIsHintOver] = useState(false);
  // The ten seconds count from mounting, even while nothing is drawn. The cleanup stops the timer
  // if the component goes away earlier.
  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => setIsHintOver(true), hintTime);
    return () => clearTimeout(timer);
  }, [isNew]);

  // Comes after all hooks, since React needs them to run in the same order on each render.
  if (hasSelection || !isNear || isDrawMode) return null;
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
      <AgentAvatars agents={agents} />
    </View>
  );
}

/**
 * Half of it, 100, is the negative margin that centres the column on left: '50%'.
 */
const WIDTH = 200;

const styles = StyleSheet.create({
  column: { position: 'absolute', bottom: 15, left: '50%', width: WIDTH, marginLeft: -WIDTH / 2, alignItems: 'center' },
});
