/*
 * Draws the entries of a CMS model as HTML rows or rows of fields, and connects that list to the
 * store behind loginRequired. The model's html_layout decides both the kind of row and where a tap
 * leads. Loading, filter and header come from the base class; this class adds the member's status,
 * against which an entry's requirements are checked for each HTML row.
 */
import { connect } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import type { UserStatusItem } from '~/extensions/marivo.auth/app/services/pointsAccount';
import { getUserStatus } from '~/extensions/marivo.loyalty/app/state/selectors';
import type { Route, ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import { FieldRow } from '../components/FieldRow';
import { HtmlRow } from '../components/HtmlRow';
import { ext } from '../const';
import { findFailedRequirement } from '../services/findFailedRequirement';
import type { CmsModelInstance } from '../state/types';
import { CmsListScreen, type CmsListScreenProps } from './CmsListScreen';

interface Props extends CmsListScreenProps {
  userStatus: UserStatusItem[];
}

class GenericList extends CmsListScreen<Props> {
  /** A page shows its details; fields can only be edited. */
  resolveNavigation(instance: CmsModelInstance) {
    const { html_layout, definition } = this.props.model;
    // With disable_detail_screen set, openDetailsScreen would return without doing anything, so
    // the tap goes to the edit form instead, which canEdit may still refuse.
    if (html_layout && !definition?.disable_detail_screen) this.openDetailsScreen(instance);
    else this.openModelEditScreen(instance);
  }

  override renderListItem({ item }: { item: CmsModelInstance }) {
    const { model, userStatus, style } = this.props;
    const open = () => this.resolveNavigation(item);
    if (!model.html_layout) {
      return <FieldRow model={model} instance={item} onPress={open} style={style} />;
    }
    // The result of the check is only handed to the row; the tap handler is passed along either
    // way and doesn't look at it.
    const requirements = model.definition?.show_details_requirements;
    return (
      <HtmlRow
        model={model}
        instance={item}
        failed={findFailedRequirement(item, requirements, userStatus)}
        onPress={open}
      />
    );
  }
}

const selectProps = CmsListScreen.createMapStateToProps();
/**
 * The status comes after the spread, so a route param called userStatus can't replace it.
 */
const mapStateToProps = (state: unknown, own: { route?: Route }) => ({
  ...selectProps(state, own),
  userStatus: getUserStatus(state),
});

/** The entries of a kind that the club has defined on the backend. */
export const GenericListScreen = loginRequired(
  connect(
    mapStateToProps,
    CmsListScreen.createMapDispatchToProps(),
  )(connectStyle(ext('GenericListScreen'))(GenericList) as ScreenComponent),
);
