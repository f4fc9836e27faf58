/*
 * Puts a chip grid above an optional button that shows more or fewer chips. Only the collapsed
 * state lives here; the choice and its press handler pass through to the grid untouched. Hiding a
 * chip therefore doesn't unchoose it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ButtonDictionary } from '../../../reference/dictionary';
import { values } from '../../../rules/limits';
import { Touchable } from '../../buttons/Touchable';
import { PersianTextRegularComponent } from '../../text/PersianText';
import { colors } from '../../theme/colors';
import { useScreen } from '../../theme/screen';
import { ChipGrid } from './ChipGrid';
import type { Choice } from './choice';

export interface CollapseTexts {
  showMoreText?: string;
  showLessText?: string;
}

interface CollapsibleChipsProps extends Choice, CollapseTexts {
  label?: string;
  columns?: number;
  /**
   * While this is false the collapsed state is ignored and all options show.
   */
  isCollapsible?: boolean;
  /** How many chips stay while collapsed. */
  visibleLength?: number;
  isFilled?: boolean;
}

/** A chip grid as wide as a field, of which a button can hide all but the first rows. */
export function CollapsibleChips({
  options,
  columns = 2,
  isCollapsible = false,
  visibleLength = 6,
  showMoreText = ButtonDictionary.show_more.fa,
  showLessText = ButtonDictionary.show_less.fa,
  ...grid
}: CollapsibleChipsProps) {
  // The grid gets the screen width less the side margin for its chips, and adds the gaps to that
  // itself.
  const { width } = useScreen();
  // Starts collapsed and lasts as long as the component is mounted, so new options don't close an
  // opened grid. The limit counts chips, not rows: the default 6 in 2 columns gives 3 rows, and
  // with 5 options and a limit of 2 the button switches between 2 and 5 chips.
  const [isCollapsed, setIsCollapsed] = useState(true);
  return (
    <>
      <ChipGrid
        {...grid}
        options={isCollapsible && isCollapsed ? options.slice(0, visibleLength) : options}
        columns={columns}
        width={width - values.defaultSideMargin}
      />
      {isCollapsible && (
        <Touchable
          aria-expanded={!isCollapsed}
          activeOpacity={1}
          onPress={() => setIsCollapsed(!isCollapsed)}
          style={styles.more}
        >
          <PersianTextRegularComponent style={styles.moreText}>
            {isCollapsed ? showMoreText : showLessText}
          </PersianTextRegularComponent>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  more: { height: 44, alignSelf: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  moreText: { fontSize: 12, color: colors.blue },
});
