import { StatusBar } from '~/platform/kit';

const PICTURE_END = 300;

/** Keeps the status bar bright while a screen's lead picture lies under it. */
export class StatusBarSwitch {
  private pushed: ReturnType<typeof StatusBar.pushStackEntry> | undefined;
  private isScrolledDown = false;

  private push() {
    this.pushed ??= StatusBar.pushStackEntry({ barStyle: 'light-content' });
  }

  private pop() {
    if (this.pushed) StatusBar.popStackEntry(this.pushed);
    this.pushed = undefined;
  }

  /** To be called after every change of the screen. */
  update(isFocused: boolean) {
    if (!isFocused) this.pop();
    else if (!this.isScrolledDown) this.push();
  }

  scrolled(offset: number) {
    if (offset === PICTURE_END) return;
    this.isScrolledDown = offset > PICTURE_END;
    if (this.isScrolledDown) this.pop();
    else this.push();
  }

  /** To be called when the screen goes. */
  release() {
    this.pop();
  }
}
