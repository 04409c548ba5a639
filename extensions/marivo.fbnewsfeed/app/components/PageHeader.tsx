/*
 * Heads the list of posts with the page's picture, its name and its number of fans. The word for
 * the fans comes from the client's configuration and is set into the translated text.
 */
import { client } from '~/config/client';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  Caption,
  connectStyle,
  Divider,
  Image,
  Row,
  type Style,
  Title,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import type { PageInfo } from '../services/types';

/**
 * Picture and fan_count may be missing from the answer: the image then gets an empty address and
 * the count reads 0.
 */
function PageHeaderView({ info, style }: { info: PageInfo; style: Style }) {
  return (
    <>
      <Row>
        <Image
          source={{ uri: info.picture?.data?.url ?? '' }}
          styleName="small placeholder"
          style={style.picture}
        />
        <View styleName="vertical">
          <Title numberOfLines={2}>{info.name}</Title>
          <Caption>
            {I18n.t(ext('newsfeed.likeCountText'), {
              count: info.fan_count ?? 0,
              fans: client.fans,
            })}
          </Caption>
        </View>
      </Row>
      <Divider styleName="line" />
    </>
  );
}

/** Whose posts these are. */
export const PageHeader = connectStyle(ext('PageHeader'))(PageHeaderView);
