/*
 * Turns an invoice into the contents of a history card: the package and its purpose, and beside
 * them the total price and the day. It returns a fragment, because `HistoryScreen` draws the row
 * around it.
 */
import { StyleSheet, View } from 'react-native';
import { format } from '../../core/format';
import { Text } from '../../kit/text/SizedText';
import { colors } from '../../kit/theme/colors';
import { inToman, tierColors, tones } from '../look';
import type { Invoice } from '../types';
import { DatedValue } from './DatedValue';

/**
 * The titles end in a space, to which the tier word is joined. `{0}` takes the upgraded id: 315
 * gives 'ارتقاء آگهی شماره 315'.
 */
const subjects = {
  agents: { title: 'بسته مشاور ', pro: 'حرفه ای', description: 'ارتقاء حساب مشاور' },
  agencies: { title: 'بسته مشاور ', pro: 'حرفه ای', description: 'ارتقاء حساب آژانس' },
  requests: { title: 'بسته درخواست ملک ', pro: 'ویژه', description: 'درخواست ملک' },
  advertisement: { title: 'بسته آگهی ', pro: 'ویژه', description: 'ارتقاء آگهی شماره {0}' },
};

const statusColors = { init: tones.pending, activated: colors.green, canceled: tones.failed };

/** One invoice of the history. The colour of its price shows its status. */
export function PurchaseHistory({ data }: { data: Invoice }) {
  // Undefined for a type that isn't listed: title and description are then empty, but price and
  // day still show.
  const subject = subjects[data.upgradeable_type];
  const tier = data.invoiceable?.title;
  // Gold has one word for all subjects, Pro has the subject's own. Without an `invoiceable` the
  // word is empty and the title stands alone.
  const tierWord = (tier === 'Gold' && 'طلایی') || (tier === 'Pro' && subject?.pro) || '';
  return (
    <>
      <View style={styles.about}>
        <Text.Small color={tier && tierColors[tier]} style={styles.title}>
          {subject ? subject.title + tierWord : ''}
        </Text.Small>
        <Text.Small style={styles.description}>{format(subject?.description ?? '', data.upgradeable_id)}</Text.Small>
      </View>
      <DatedValue text={inToman(data.total_price)} color={statusColors[data.status]} date={data.created_at} />
    </>
  );
}

const styles = StyleSheet.create({
  about: { flex: 1 },
  title: { fontSize: 13, textAlign: 'right' },
  description: { fontSize: 11, textAlign: 'right' },
});
