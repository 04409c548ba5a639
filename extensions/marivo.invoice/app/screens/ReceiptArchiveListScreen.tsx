/*
 * Shows the archived receipts from the store as a list, with a header for adding one and a
 * pull-to-refresh control. Loads and deletions are dispatched as actions and come back through the
 * selector, so the screen holds no copy of the receipts. The state helpers read that same list to
 * choose between the first spinner, the refresh indicator and the retry row. The one piece of
 * local state marks a running deletion.
 */
import { useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { RefreshControl } from '~/extensions/marivo.core-ui/app/components/RefreshControl';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { LoadFailedRow } from '~/extensions/trellik.application/app/components/LoadFailedRow';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { afterInteractions } from '~/platform/device/interactions';
import {
  Alert,
  PlainList,
  RowLine,
  Screen,
  Spinner,
  Text,
  Title,
  useOnOpen,
  View,
} from '~/platform/kit';
import { getListState, isBusy, isError, shouldRefresh } from '~/platform/resource-store';
import { ReceipListItem } from '../components/ReceipListItem';
import { ext } from '../const';
import { deleteReceipt } from '../services/deleteReceipt';
import { openPhotoScreen } from '../services/openPhotoScreen';
import {
  type ArchivedReceipt,
  fetchArchivedReceipts,
  getArchivedReceipts,
} from '../state/receipts';

const text = textsOf(ext('receiptArchiveListScreen'));

/**
 * Only the destructive button carries a handler, so cancelling leaves the receipt as it is.
 */
const showDeleteConfirmAlert = (onConfirm: () => void) =>
  Alert.alert(text('deleteAlertTitle'), text('deleteAlertMessage'), [
    { text: text('deleteAlertButtonCancel'), style: 'cancel' },
    { text: text('deleteAlertButtonConfirm'), style: 'destructive', onPress: onConfirm },
  ]);

/**
 * Passing onRetry is what makes the failure row appear; there is no separate error flag. The
 * button sets isReceiptArchive, which makes the photo screen skip its slides and is handed on with
 * the picture.
 */
const Header = ({ onRetry }: { onRetry?: () => void }) => (
  <View styleName="md-gutter-horizontal lg-gutter-vertical">
    <Title>{text('receiptListCaption')}</Title>
    <Text styleName="sm-gutter-top lg-gutter-bottom">{text('receiptListDescription')}</Text>
    <PelnaButton
      fullWidth
      onPress={() => openPhotoScreen('ScanInvoiceScreen', { isReceiptArchive: true })}
    >
      {text('uploadButtonText')}
    </PelnaButton>
    {onRetry && <LoadFailedRow message={text('receiptArchiveErrorMessage')} onRetry={onRetry} />}
  </View>
);

/** The receipts that a member keeps for later. */
function ReceiptArchiveListView() {
  const dispatch = useAppDispatch();
  const receipts = useSelector(getArchivedReceipts);
  const [isDeleting, setIsDeleting] = useState(false);

  // The rejection can be dropped here because the retry row depends on the error state of the
  // list, not on this promise.
  const load = useCallback(
    () => afterInteractions(() => dispatch(fetchArchivedReceipts()).catch(() => undefined)),
    [dispatch],
  );
  const isDue = shouldRefresh(receipts);
  // A first load shows the spinner in the empty list. It is therefore taken out of the refresh
  // indicator below, or both would turn at once.
  const isFirstLoad = getListState(receipts) === 'loading';
  useOnOpen(() => {
    // Opening the screen again sends no request while the list isn't due.
    if (isDue) load();
  });

  // deleteReceipt loads the list again and shows its own alerts, so nothing is read from its
  // result. The indicator covers that reload too, as it is part of the awaited action.
  const remove = async ({ id }: ArchivedReceipt) => {
    setIsDeleting(true);
    await dispatch(deleteReceipt(id));
    setIsDeleting(false);
  };

  return (
    <Screen>
      <PlainList
        data={receipts}
        keyExtractor={({ id }: ArchivedReceipt) => id}
        renderItem={({ item }: { item: ArchivedReceipt }) => (
          <ReceipListItem
            receipt={item}
            onDelete={() => showDeleteConfirmAlert(() => remove(item))}
          />
        )}
        ItemSeparatorComponent={RowLine}
        ListHeaderComponent={<Header onRetry={isError(receipts) ? load : undefined} />}
        ListEmptyComponent={isFirstLoad ? <Spinner styleName="md-gutter" /> : null}
        refreshControl={
          <RefreshControl
            refreshing={(isBusy(receipts) && !isFirstLoad) || isDeleting}
            onRefresh={load}
          />
        }
      />
    </Screen>
  );
}

export const ReceiptArchiveListScreen = loginRequired(ReceiptArchiveListView);
