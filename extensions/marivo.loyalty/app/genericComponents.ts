import { TextComponent } from '~/extensions/marivo.core-ui/app/components/TextComponent';
import type { AnyComponent } from '~/platform/app-builder';
import { AccountCancelComponent } from './account/AccountCancelComponent';
import { LogoutComponent } from './account/LogoutComponent';
import { ButtonComponent } from './configured/ButtonComponent';
import { ContainerComponent } from './configured/ContainerComponent';
import { GenericProfileComponent } from './configured/GenericProfileComponent';
import { GutterComponent } from './configured/GutterComponent';
import { LinkComponent } from './configured/LinkComponent';
import { RowComponent } from './configured/RowComponent';
import { ActivityFeedComponent } from './history/ActivityFeedComponent';
import { TBountyList } from './rewards/lists/TBountyList';

/** The building blocks of configured screens, by the names that configurations use. */
export const genericComponents: Record<string, AnyComponent> = {
  TextComponent,
  GutterComponent,
  LogoutComponent,
  AccountCancelComponent,
  ActivityFeedComponent,
  ContainerComponent,
  RowComponent,
  ButtonComponent,
  GenericProfileComponent,
  LinkComponent,
  BountyList: TBountyList,
};
