/*
 * Tries out the carousel and the paged list on generated rows, with no server involved. Rows are
 * bare ids, and the cards work out their colour and text from them. The carousels grow or move
 * through local state, while the paged list asks a loader that answers after a delay and can fail.
 * Small state texts beside them show the current place or the pages asked for.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { idOf } from '../../core/ids';
import { Carousel } from '../lists/Carousel';
import { PagedList } from '../lists/PagedList';
import { Text } from '../text/SizedText';
import { colors } from '../theme/colors';
import { useScreen } from '../theme/screen';
import { Sample, Trials, Try } from './Sample';

interface Home {
  id: number;
}

/**
 * `homes(21, 20)` gives the ids 21 to 40. Callers continue from the last id, so that ids stay
 * unique within a list.
 */
const homes = (from: number, count: number): Home[] => Array.from({ length: count }, (_, at) => ({ id: from + at }));
const tints = [colors.lightBlue, '#E9E5FF', '#FFE3EA', '#E3F6E7'];

/**
 * The look follows from the id alone, so a card is the same whenever it is drawn again. Id 6 takes
 * the third tint (6 % 4 = 2), and id 95 shows 65 metres (60 + 95 % 90).
 */
function Card({ id, height = 150 }: Home & { height?: number }) {
  return (
    <View testID="card" style={[styles.card, { height, backgroundColor: tints[id % tints.length] }]}>
      <Text.Large>{id}</Text.Large>
      <Text.Small textAlign="right">{`آپارتمان ${60 + (id % 90)} متری`}</Text.Small>
    </View>
  );
}

function Carousels() {
  const { width } = useScreen();
  // Grows by six near the end: with 6 cards the next ids are 7 to 12. At 30 the updater returns
  // the same array, so the state doesn't change and growth stops.
  const [cards, setCards] = useState(() => homes(1, 6));
  const [current, setCurrent] = useState(0);
  // A position counted from 0, so the third agent comes first. The button wraps from 4 to 0; its 5
  // must match the number of items in that carousel.
  const [agent, setAgent] = useState(2);
  return (
    <>
      <Sample name="Carousel, right to left, grows near its end">
        <Carousel
          label="آگهی‌ها"
          items={cards}
          keyOf={idOf}
          renderItem={(home) => <Card {...home} />}
          width={width}
          itemWidth={width - 35}
          inactiveScale={0.95}
          isRightToLeft
          onSnap={setCurrent}
          onNearEnd={() =>
            setCards((before) => (before.length < 30 ? [...before, ...homes(before.length + 1, 6)] : before))
          }
        />
        <Text.Small testID="carousel-state">{`${current + 1} از ${cards.length}`}</Text.Small>
      </Sample>
      <Sample name="Carousel, small, its place kept outside">
        <Carousel
          label="مشاورین"
          items={homes(1, 5)}
          keyOf={idOf}
          renderItem={({ id }) => (
            <View style={[styles.agent, { backgroundColor: tints[id % tints.length] }]}>
              <Text.Small>{id}</Text.Small>
            </View>
          )}
          width={200}
          itemWidth={40}
          index={agent}
          onSnap={setAgent}
          inactiveScale={0.8}
          style={styles.centred}
        />
        <Trials>
          <Try name="next" onPress={() => setAgent((agent + 1) % 5)} />
          <Text.Small testID="agent-state">{agent + 1}</Text.Small>
        </Trials>
      </Sample>
    </>
  );
}

/**
 * With 20 rows to a page, the last page holds the ids 981 to 1000, the same total that the "1000
 * rows" button sets at once.
 */
const LAST_PAGE = 50;

function PagedLists() {
  const [page, setPage] = useState({ data: homes(1, 20), current_page: 1, next_page_url: '?page=2' as string | null });
  const [isLoading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  // A log of requests in order. Its last entry also tells a refresh from further loading: a
  // running load counts as refreshing when the last page asked for is 1.
  const [asked, setAsked] = useState<number[]>([]);

  // Depends on `hasFailed` so that a retry gets a function that knows about the failure. With an
  // empty dependency list, page 4 would fail every time.
  const load = useCallback(
    (number: number) => {
      setLoading(true);
      setAsked((before) => [...before, number]);
      setTimeout(() => {
        setLoading(false);
        // Uses the flag as it was when `load` was called. The first request for page 4 finds false
        // and fails; the retry finds true, succeeds and clears the flag.
        const fails = number === 4 && !hasFailed;
        setFailed(fails);
        // Leaves `page` as it was, so the rows loaded so far stay and `current_page` is still 3.
        if (fails) return;
        // Page 1 replaces the rows, which makes a refresh start over. Others are appended: page 3
        // adds the ids 41 to 60.
        setPage((before) => ({
          data: number === 1 ? homes(1, 20) : [...before.data, ...homes((number - 1) * 20 + 1, 20)],
          current_page: number,
          next_page_url: number < LAST_PAGE ? `?page=${number + 1}` : null,
        }));
      }, 400);
    },
    [hasFailed],
  );
  // Kept stable so that loading and failure updates don't hand the list a new renderer.
  const renderItem = useCallback((home: Home) => <Card {...home} height={200} />, []);

  return (
    <>
      <Sample name="PagedList, its fourth page fails once">
        <PagedList
          label="فهرست آگهی‌ها"
          page={page}
          renderItem={renderItem}
          isLoading={isLoading}
          hasFailed={hasFailed}
          onLoadPage={load}
          onRefresh={() => load(1)}
          isRefreshing={isLoading && asked.at(-1) === 1}
          header={<Text.Normal>{`${page.data.length} آگهی`}</Text.Normal>}
          gap={10}
          style={styles.list}
        />
        <Trials>
          <Try
            name="1000 rows"
            onPress={() => setPage({ data: homes(1, 1000), current_page: 50, next_page_url: null })}
          />
          <Text.Small testID="list-state">{`pages asked for: ${asked.join(', ')}`}</Text.Small>
        </Trials>
      </Sample>
      <Sample name="PagedList, empty">
        <PagedList
          page={{ data: [] }}
          renderItem={renderItem}
          isLoading={false}
          onLoadPage={load}
          emptyText="آگهی یافت نشد"
          style={styles.short}
        />
      </Sample>
    </>
  );
}

export function ListsSection() {
  return (
    <>
      <Carousels />
      <PagedLists />
    </>
  );
}

const styles = StyleSheet.create({
  card: { margin: 5, borderRadius: 12, padding: 20, justifyContent: 'space-between' },
  agent: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  centred: { alignSelf: 'center' },
  list: { height: 600 },
  short: { height: 120 },
});
