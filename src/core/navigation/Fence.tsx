import { Component, type ReactNode } from 'react';
import { ScreenTrouble } from './ScreenTrouble';

type FenceProps = {
  children: ReactNode;
  /** The screen is whole without it: it goes without a word. */
  isDecoration?: boolean;
};

/** A screen that fails takes only itself down. The client can try again, which begins it anew, or go back. */
export class Fence extends Component<FenceProps, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    const { children, isDecoration } = this.props;
    if (!this.state.hasFailed) return children;
    return isDecoration ? null : <ScreenTrouble retry={() => this.setState({ hasFailed: false })} />;
  }
}
