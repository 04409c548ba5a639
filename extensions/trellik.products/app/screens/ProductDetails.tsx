/*
 * Shows a product with its prices, description and two ways to the shop. The product and the token
 * setting arrive as route parameters from the list. Both buy controls call the same handler, which
 * opens the link with or without an authorization header.
 */
import { ext as cms } from '~/extensions/trellik.cms/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { drawHeaderShareButton } from '~/extensions/trellik.layouts/app/components/drawHeaderShareButton';
import { HeroImage } from '~/extensions/trellik.layouts/app/components/HeroImage';
import { HtmlSection } from '~/extensions/trellik.layouts/app/components/HtmlSection';
import { SectionHeader } from '~/extensions/trellik.layouts/app/components/SectionHeader';
import { useHeroHeader } from '~/extensions/trellik.layouts/app/services/useHeroHeader';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/extensions/trellik.web-view/app/services/openURL';
import { connectStyle, Heading, Screen, ScrollView, type Style, Subtitle } from '~/platform/kit';
import { BuyButton, DisclosureBuyButton } from '../components/BuyButtons';
import { ext } from '../const';
import type { Product } from '../state/types';

export const ProductDetails = needsRecord(
  'product',
  connectStyle(ext('ProductDetails'))((props: ScreenProps & { style: Style }) => {
    const params = getRouteParams<{ product: Product }>(props);
    const { product } = params;
    // The empty default gives the handler a string; the buy controls stay hidden without a link.
    const { name, link = '', oldPrice, currentPrice, description, image } = product;
    // The share button is left out when there is no link to share.
    useHeroHeader(
      props.navigation,
      name,
      link ? drawHeaderShareButton({ title: name, url: link }) : undefined,
    );

    // The token travels only if the list's setting asks for it and a token exists. With the
    // setting on and the token abc, the link opens with the header "Bearer abc"; in the other
    // cases it opens as a plain address.
    const buy = (accessToken?: string) => {
      const sendsToken = params.addAuthHeaderToBuyLink && accessToken;
      // Built in each case, but used only when the token is to be sent, so an undefined token
      // never goes out.
      const headers = { Authorization: `Bearer ${accessToken}` };
      openURL(sendsToken ? { uri: link, headers } : link, name);
    };
    return (
      <Screen styleName="paper">
        <ScrollView>
          <HeroImage url={image?.url} title={name} hasSmallTitle={!image?.url}>
            {oldPrice ? (
              <Subtitle styleName="line-through sm-gutter-top">{oldPrice}</Subtitle>
            ) : null}
            <Heading styleName="sm-gutter-top">{currentPrice}</Heading>
            <BuyButton product={product} onBuyPress={buy} />
          </HeroImage>
          <HtmlSection title={I18n.t(cms('descriptionTitle'))} body={description} />
          <DisclosureBuyButton product={product} onBuyPress={buy} />
          <SectionHeader />
        </ScrollView>
      </Screen>
    );
  }),
);
