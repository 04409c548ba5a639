import { PureComponent } from 'react';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { getNavInitialized } from '../state/selectors';

export interface FocusTriggerProps {
  navigationReady?: boolean;
  navigation: {
    addListener(event: 'focus', listener: () => void): () => void;
    isFocused(): boolean;
  };
}

type StateMapper = (state: unknown) => object;

/**
 * Calls `handleFocus` each time its screen comes to the front, once navigation is ready. It asks
 * for the focus itself: as a property it would draw the whole screen at each change.
 */
export class FocusTriggerBase<
  Props extends FocusTriggerProps = FocusTriggerProps,
  State = object,
> extends PureComponent<Props, State> {
  static createMapStateToProps(mapStateToProps?: StateMapper): StateMapper {
    return (state) => ({
      navigationReady: getNavInitialized(state),
      ...mapStateToProps?.(state),
    });
  }

  private unsubscribe?: () => void;

  constructor(props: Props) {
    super(props);
    bindMethods(this);
  }

  override componentDidMount() {
    if (this.props.navigationReady) this.subscribe();
  }

  override componentDidUpdate(previous: Readonly<Props>, _state?: Readonly<State>) {
    if (previous.navigationReady || !this.props.navigationReady) return;
    this.subscribe();
    if (this.props.navigation.isFocused()) this.handleFocus();
  }

  override componentWillUnmount() {
    this.unsubscribe?.();
  }

  private subscribe() {
    this.unsubscribe ??= this.props.navigation.addListener('focus', this.handleFocus);
  }

  /** For subclasses. */
  handleFocus(): void {}
}
