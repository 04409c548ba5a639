/*
 * Lets the reader switch one list between four looks: filled, loading, empty and failed. The
 * buttons set the look, and the matching branch renders its own ListView from shared row settings.
 * The filled look draws on a hook that imitates a slow source with a timer and grows the list in
 * steps up to 100 rows.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Button,
  Caption,
  Divider,
  EmptyStateView,
  Icon,
  ListView,
  Row,
  Screen,
  Subtitle,
  Text,
  View,
} from '~/platform/kit';

/**
 * The constant tuple is the source of both the buttons and the Look type. A name added here gets
 * its button at once, but shows no list until a branch for it is added below.
 */
const LOOKS = ['filled', 'loading', 'empty', 'failed'] as const;
type Look = (typeof LOOKS)[number];

interface Visit {
  id: number;
  month: string;
}

const MONTHS = ['December', 'November', 'October', 'September'];
/**
 * Nine rows share a month: ids 0 to 8 fall in December and 9 to 17 in November. From id 36 the
 * names start over with December. A larger count leaves the earlier rows as they were.
 */
const createVisits = (count: number): Visit[] =>
  Array.from({ length: count }, (_, id) => ({ id, month: MONTHS[Math.floor(id / 9) % 4] }));

/**
 * The points run from 5 to 35 and then repeat: id 6 gives +35, id 7 gives +5 again.
 */
const renderVisit = ({ id }: Visit) => (
  <View>
    <Row>
      <Icon name="receipt" />
      <View styleName="vertical">
        <Subtitle>Café Central</Subtitle>
        <Caption>{`Visit ${id + 1}`}</Caption>
      </View>
      <Text>{`+${(id % 7) * 5 + 5}`}</Text>
    </Row>
    <Divider styleName="line" />
  </View>
);

const renderMonth = (month: string) => (
  <Divider styleName="section-header">
    <Caption>{month.toUpperCase()}</Caption>
  </Divider>
);

/** Rows that take a second to arrive, 20 at a time. */
function useVisits() {
  const [count, setCount] = useState(20);
  const [loading, setLoading] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Runs when the page is left, and reads the ref at that moment, so it stops the timer started
  // last instead of letting it set state afterwards.
  useEffect(() => () => clearTimeout(timer.current), []);
  // The flag goes up at once, while the new count and the end of loading arrive together a second
  // later. Until then the old rows stay in place.
  const load = (next: number) => {
    setLoading(true);
    timer.current = setTimeout(() => {
      setCount(next);
      setLoading(false);
    }, 1000);
  };
  return {
    data: createVisits(count),
    loading,
    // Refreshing goes back to the first 20 rows. Loading more goes 20, 40, 60, 80, 100; at 100 the
    // handler is undefined, so there is nothing left to call.
    onRefresh: () => load(20),
    onLoadMore: count < 100 ? () => load(count + 20) : undefined,
  };
}

export function ListViewPage() {
  const [look, setLook] = useState<Look>('filled');
  // Called here rather than in the filled branch, so the number of loaded rows survives a switch
  // to another look and back.
  const visits = useVisits();
  const list = { renderRow: renderVisit, style: { flex: 1 } };
  return (
    <Screen>
      <View styleName="horizontal content">
        {LOOKS.map((name) => (
          <Button
            key={name}
            styleName={`sm-gutter-right ${name === look ? '' : 'secondary'}`}
            onPress={() => setLook(name)}
          >
            <Text>{name}</Text>
          </Button>
        ))}
      </View>
      {look === 'filled' && (
        <ListView
          {...list}
          {...visits}
          getSectionId={({ month }) => month}
          renderSectionHeader={renderMonth}
        />
      )}
      {look === 'loading' && <ListView {...list} loading />}
      {look === 'empty' && (
        <ListView
          {...list}
          data={[]}
          ListEmptyComponent={<EmptyStateView icon="receipt" message="No visits yet" />}
        />
      )}
      {look === 'failed' && (
        <ListView
          {...list}
          ListEmptyComponent={
            <EmptyStateView
              icon="error"
              title="Something went wrong"
              message="Your visits can't be shown at the moment."
              retryButtonTitle="Try again"
              onRetry={() => setLook('loading')}
            />
          }
        />
      )}
    </Screen>
  );
}
