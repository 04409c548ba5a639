import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { os } from '~/platform/device/system';
import { useActionSheet } from '~/platform/kit';
import { ext } from '../const';
import { useFileDownload } from '../services/requests/useFileDownload';
import { useAppIcon } from '../services/useAppIcon';
import { GenericNavigationBarItem } from './GenericNavigationBarItem';

interface Props {
  fileUrl: string;
  /** Without the extension. */
  name?: string;
  /** The file's extension. */
  type?: string;
  /** Everything else goes to the navigation-bar item. */
  [itemProp: string]: unknown;
}

/** Android's menu dots stand one above the other; a client's picture stands as it is. */
const UPRIGHT = { icon: { transform: [{ rotate: '90deg' }] } };

/** Saves or shares a file, from the navigation bar. */
export function FileDownloadButton({ fileUrl, name = '', type = '', ...itemProps }: Props) {
  const { showActionSheetWithOptions } = useActionSheet();
  const isAndroid = os() === 'android';
  const download = useFileDownload(fileUrl);
  const hasOwnPicture = useAppIcon('more-button') !== undefined;

  const choose = () => {
    const options = ['androidDownloadButton', 'androidShareButton', 'androidCancelButton'].map(
      (key) => I18n.t(ext(`fileDownload.${key}`)),
    );
    showActionSheetWithOptions({ options, cancelButtonIndex: 2, useModal: true }, (index) => {
      if (index < 2) download({ name, type, androidShare: index === 1 });
    });
  };
  const share = () => download({ name, type });

  return (
    <GenericNavigationBarItem
      nodeName="IconNode"
      iconName="more-button"
      iconRestProps={{ defaultIcon: isAndroid ? 'more-horizontal' : 'share' }}
      action={{ handler: isAndroid ? choose : share }}
      style={isAndroid && !hasOwnPicture ? UPRIGHT : undefined}
      {...itemProps}
    />
  );
}
