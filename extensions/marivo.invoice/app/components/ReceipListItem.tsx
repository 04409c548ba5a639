/*
 * Shows one archived receipt as a small picture that a lightbox enlarges, with its upload date and
 * the buttons to keep, share or delete it. The system decides between one shared download button
 * on iOS and two separate ones elsewhere. Deleting is left to the parent through `onDelete`.
 */
import dayjs from 'dayjs';
import { Dimensions } from 'react-native';
import { FileDownloadButton } from '~/extensions/marivo.pelnova/app/components/FileDownloadButton';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { useFileDownload } from '~/extensions/marivo.pelnova/app/services/requests/useFileDownload';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { os } from '~/platform/device/system';
import {
  describeIcon,
  hasLargeText,
  Icon,
  Image,
  Lightbox,
  resolveVariable,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { ArchivedReceipt } from '../state/receipts';

interface Props {
  receipt: ArchivedReceipt;
  onDelete(): void;
}

/**
 * Places the magnifier in the upper right corner of the small picture.
 */
const CORNER = { position: 'absolute', top: 2, right: 2, borderRadius: 11 } as const;
/**
 * A turn by 270 degrees makes an arrow that points left point down.
 */
const TURNED = { transform: [{ rotate: '270deg' }] };

/**
 * A component of its own, so that the download hook runs only where these buttons are drawn. Both
 * buttons share the one `download` function and differ only in the `androidShare` option.
 */
function AndroidButtons({ image }: { image: string }) {
  const download = useFileDownload(image);
  return (
    <>
      <Touchable
        styleName="sm-gutter"
        onPress={() => download()}
        accessibilityLabel={describeIcon('download')}
        testID="receipt.download"
      >
        <PelnaIcon iconName="download-icon" defaultIcon="back" style={{ iconStyle: TURNED }} />
      </Touchable>
      <Touchable
        styleName="sm-gutter"
        onPress={() => download({ androidShare: true })}
        accessibilityLabel={describeIcon('share')}
        testID="receipt.share"
      >
        <PelnaIcon iconName="share-icon" defaultIcon="share-android" />
      </Touchable>
    </>
  );
}

/** A receipt of the archive: enlarge, keep, share, delete. */
export function ReceipListItem({ receipt: { created, image }, onDelete }: Props) {
  const { width, height } = Dimensions.get('window');
  // The enlarged picture takes five sixths of the window in each direction: a window of 360 by 720
  // gives 300 by 600. `contain` keeps the proportions of the receipt within that.
  const preview = {
    width: width / 1.2,
    height: height / 1.2,
    alignSelf: 'center',
    resizeMode: 'contain',
  };
  // Without `created` there is no date and the sentence about the upload is left out; dayjs would
  // otherwise turn an undefined value into today.
  const date = created && dayjs(created).format('DD.MM.YYYY');
  // The magnifier lies over the picture but takes no touches, so a tap on it reaches the lightbox.
  // In large letters the text asks for 60% of the row, and the buttons can wrap below it. Without
  // an image there is nothing to download, and the delete button is left out as well.
  return (
    <View styleName="horizontal v-center h-end md-gutter" style={{ flexWrap: 'wrap' }}>
      <View>
        <Lightbox previewStyle={preview}>
          <Image source={{ uri: image }} styleName="small rounded-corners" />
        </Lightbox>
        <View
          pointerEvents="none"
          style={[CORNER, { backgroundColor: resolveVariable('backgroundColor') }]}
        >
          <Icon name="search" fontSize={22} />
        </View>
      </View>
      <View
        styleName="flexible md-gutter-left"
        style={hasLargeText() ? { flexBasis: '60%' } : undefined}
      >
        {date ? (
          <Text>{I18n.t(ext('receiptArchiveListScreen.messageWithUploadedDate'), { date })}</Text>
        ) : null}
      </View>
      {image ? (
        <View styleName="horizontal v-center">
          {os() === 'ios' ? (
            <FileDownloadButton fileUrl={image} />
          ) : (
            <AndroidButtons image={image} />
          )}
          <Touchable styleName="sm-gutter" onPress={onDelete} testID="receipt.delete">
            <Icon
              name="trash"
              fill="none"
              strokeWidth={2}
              stroke={resolveVariable('featuredColor')}
            />
          </Touchable>
        </View>
      ) : null}
    </View>
  );
}
