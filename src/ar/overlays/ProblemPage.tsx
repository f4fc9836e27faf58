/*
 * Covers the view with a dark curtain that tells of a problem and offers to try again or to leave.
 */
import { StyleSheet, View } from 'react-native';
import { ListNotice } from '../../kit/lists/ListNotice';
import { colors } from '../../kit/theme/colors';
import { Curtain } from './Curtain';

export function ProblemPage({ text, onRetry, onBack }: { text: string; onRetry: () => void; onBack: () => void }) {
  return (
    <Curtain opacity={0.8} onBack={onBack}>
      <View style={styles.box}>
        <ListNotice text={text} onRetry={onRetry} />
      </View>
    </Curtain>
  );
}

/**
 * The white ground sets the notice off from the dark curtain.
 */
const styles = StyleSheet.create({ box: { borderRadius: 4, backgroundColor: colors.white } });
