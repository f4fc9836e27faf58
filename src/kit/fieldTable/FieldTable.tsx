import { StyleSheet } from 'react-native';
import { ScrollView } from '../lists/ScrollView';
import { FieldRow } from './FieldRow';
import type { Field, FormSource } from './types';

interface FieldTableProps<Values> extends FormSource<Values> {
  /** In the order of the page. Like `select`, create it once, not at each render. */
  fields: Record<string, Field<Values>>;
}

/**
 * A scrolling form whose fields each subscribe to their own values and dispatch their own changes.
 * A form that edits a copy of the values renders the table in a `Provider` with a store of its own.
 */
export function FieldTable<Values>({ fields, ...source }: FieldTableProps<Values>) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.fields}>
      {Object.entries(fields).map(([name, field]) => (
        <FieldRow key={name} field={field} {...source} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { paddingVertical: 10 },
});
