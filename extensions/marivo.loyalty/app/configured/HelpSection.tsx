/*
 * Puts a translated title above the explanation of points that the loyalty settings hold, which
 * `PointsHelp` draws.
 */
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Caption, connectStyle, type Style, View } from '~/platform/kit';
import { ext } from '../const';
import { PointsHelp } from './PointsHelp';

interface Props {
  testID?: string;
  style: Style;
}

function HelpSectionView({ testID = 'helpSection', style }: Props) {
  // May be undefined. Spreading it then adds no props, and only the title shows. `style` comes
  // after the spread, so a field of that name in the settings can't replace it.
  const help = useSelector((state) => getPelnaSettings(state, 'loyalty')?.help_section_json);
  return (
    <View testID={testID} style={style.wrapper}>
      <View style={style.container}>
        <Caption styleName="bold" style={style.title}>
          {I18n.t(ext('pointsDescriptionTitle'))}
        </Caption>
        <PointsHelp {...help} style={style} />
      </View>
    </View>
  );
}

/** How the member earns points, as the client explains it. */
export const HelpSection = connectStyle(ext('HelpSection'))(HelpSectionView);
