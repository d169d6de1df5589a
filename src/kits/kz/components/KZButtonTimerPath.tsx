import { Component } from 'react';
import { Path, type PathProps } from 'react-native-svg';

/** A path whose properties an animation moves: it is drawn anew for each of their values. */
export class KZButtonTimerPath extends Component<PathProps & { collapsable?: boolean }> {
  render() {
    // A mark that animations leave for the layout of phones. A browser's path doesn't know it.
    const { collapsable: _mark, ...path } = this.props;
    return <Path {...path} />;
  }
}
