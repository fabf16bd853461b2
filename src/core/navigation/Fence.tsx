import { Component, type ReactNode } from 'react';
import { ScreenTrouble } from './ScreenTrouble';

/** A screen that fails takes only itself down. The client can try again, which begins it anew, or go back. */
export class Fence extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return this.state.hasFailed ? <ScreenTrouble retry={() => this.setState({ hasFailed: false })} /> : this.props.children;
  }
}
