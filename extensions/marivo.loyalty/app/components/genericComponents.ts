import type { ComponentType } from 'react';
import { ActivityFeedComponent } from './ActivityFeedComponent';
import { AccountCancelComponent } from './account/AccountCancelComponent';
import { ButtonComponent } from './ButtonComponent';
import { ContainerComponent } from './ContainerComponent';
import { GenericProfileComponent } from './GenericProfileComponent';
import { GutterComponent } from './GutterComponent';
import { LinkComponent } from './LinkComponent';
import { LogoutComponent } from './LogoutComponent';
import { RowComponent } from './RowComponent';
import { TBountyList } from './rewardLists/TBountyList';
import { TextComponent } from './TextComponent';

/** The building blocks of configured screens, by the names that configurations use. */
export const genericComponents: Record<string, ComponentType<any>> = {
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
