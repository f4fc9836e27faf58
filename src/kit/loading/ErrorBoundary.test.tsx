/*
 * Renders a list and a carousel in which one row throws, and checks that the row beside it stays
 * visible.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { it, vi } from 'vitest';
import { Carousel } from '../lists/Carousel';
import { PagedList } from '../lists/PagedList';

type Row = { id: number; place?: { name: string } };

/**
 * The `!` has no effect at run time, so a row without a place throws here.
 */
const rows = { keyOf: ({ id }: Row) => id, renderItem: ({ place }: Row) => <Text>{place!.name}</Text> };

it.each([
  ['list', (data: Row[]) => <PagedList {...rows} page={{ data }} isLoading={false} onLoadPage={() => {}} />],
  ['carousel', (data: Row[]) => <Carousel {...rows} items={data} width={300} label="ملک ها" />],
])('a row of a %s that throws is left out alone, and is shown once its data is valid', (_, show) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const good = { id: 2, place: { name: 'ونک' } };
  const { rerender } = render(show([{ id: 1 }, good]));
  screen.getByText('ونک');
  // The id stays 1, so the row has to recover through its new data, not through a new key.
  rerender(show([{ id: 1, place: { name: 'دروس' } }, good]));
  screen.getByText('دروس');
});
