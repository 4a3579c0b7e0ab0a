/*
 * Draws a loading popup whose visibility lives in its own state, switched by show and hide;
 * whoever holds its ref drives it as a PopupLoadingHost.
 */
import { Box, Text } from 'packages/tessel-ui';
import { Component } from 'react';
import { LoadingBubble } from '../loaders/LoadingBubble';
import { Popup } from './Popup';
import type { PopupLoadingHost } from './types';

type Props = { loadingText: string };

/** A popup without buttons: only its caller can take it away. */
export class PopupLoadingServiceComponent extends Component<Props, { isVisible: boolean }> implements PopupLoadingHost {
  override state = { isVisible: false };

  /**
   * Resolves once the change is requested, without waiting for the popup to finish sliding in.
   */
  async show(): Promise<void> {
    this.setState({ isVisible: true });
  }

  async hide(): Promise<void> {
    this.setState({ isVisible: false });
  }

  override render() {
    const content = (
      <Box alignItems="center" py="xs" accessible accessibilityLabel={this.props.loadingText} aria-busy>
        <LoadingBubble />
        <Text variant="label14">{this.props.loadingText}</Text>
      </Box>
    );
    // With no onCancel, Popup has no handler for the back key or backdrop, and PopupCard draws
    // neither button.
    return <Popup isVisible={this.state.isVisible} swipeDirection={null} description={content} />;
  }
}
