/*
 * Draws the sent transfers as a list, with the caller's header scrolling along above them. Rows,
 * loading and failure are all read from the store, so the component keeps no state of its own. One
 * load function serves both pull to refresh and the retry button, and the list state decides what
 * stands in the place of missing rows.
 */
import type { ReactElement } from 'react';
import { useSelector } from 'react-redux';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { EmptyStateView, PlainList, RowLine, Spinner, Title } from '~/platform/kit';
import { getListState, isBusy, isError } from '~/platform/resource-store';
import { ext } from '../const';
import { fetchCustomerRelationship, fetchSendPointsList } from '../state/actions';
import { getCustomerRelationship, getSentPoints } from '../state/selectors';
import type { PointTransfer } from '../state/types';
import { SendPointsItem } from './SendPointsItem';
import { sentLinks } from './sendPoints';
import { shareSendPointsLink } from './shareSendPointsLink';

interface Props {
  /** Stands above the transfers. */
  header?: ReactElement;
}

const text = textsOf(ext('sendPointsScreen.list'));

/** The transfers that the member has made. */
export function SendPointsList({ header }: Props) {
  const dispatch = useAppDispatch();
  const transfers = useSelector(getSentPoints);
  const relationship = useSelector(getCustomerRelationship);
  // Either request counts, because load may start both of them.
  const isLoading = isBusy(transfers) || isBusy(relationship);
  const load = () => {
    dispatch(fetchSendPointsList());
    // The header shows the balance, which may have failed to load as well.
    if (isError(relationship)) dispatch(fetchCustomerRelationship());
  };

  // The same sentLinks object goes to placeOrder and loadOrderList in sendPoints, so the screen
  // and the sending of points refer to one list.
  useOrderList(sentLinks);

  const state = getListState(transfers);
  const drawEmptyState = () => {
    // The refresh control stays still in this state, so that two spinners don't turn at once.
    if (state === 'loading') return <Spinner styleName="lg-gutter-vertical" />;
    if (state === 'failed') {
      return (
        <LoadFailedView
          icon="error"
          message={text('error')}
          retryButtonTitle={text('retry')}
          onRetry={load}
        />
      );
    }
    // A state other than loading, failed or empty draws nothing here. The result is an element,
    // not a component, so it is worked out anew on each render, even while there are rows.
    return state === 'empty' ? <EmptyStateView icon="about" message={text('empty')} /> : null;
  };
  return (
    <PlainList
      data={transfers}
      hasFailed={isError(transfers)}
      renderItem={({ item }: { item: PointTransfer }) => (
        <SendPointsItem
          item={item}
          onPressShare={() =>
            shareSendPointsLink(item.link ?? '', item.points ?? 0).catch(() => undefined)
          }
        />
      )}
      keyboardShouldPersistTaps="handled"
      keyboardAware
      ItemSeparatorComponent={RowLine}
      ListHeaderComponent={
        <>
          {header}
          <Title styleName="md-gutter">{text('title')}</Title>
          <RowLine />
        </>
      }
      ListFooterComponent={transfers.length > 0 ? <RowLine /> : null}
      ListEmptyComponent={drawEmptyState()}
      refreshControl={
        <RefreshControl refreshing={isLoading && state !== 'loading'} onRefresh={load} />
      }
    />
  );
}
