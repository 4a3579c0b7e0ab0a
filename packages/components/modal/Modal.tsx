import { Surface, type SurfaceProps } from 'packages/tessel-ui/surface/Surface';
import { Component } from 'react';

interface ModalProps extends Omit<SurfaceProps, 'motion'> {
  /** A name like "slideInUp" or "fadeIn": what does not slide fades. */
  animationIn?: string;
  animationOut?: string;
}

/** A full-screen page above everything. Its owner can wait until it has left the screen before going on. */
export class Modal extends Component<ModalProps> {
  private hidden: Promise<void> | undefined;
  private tellHidden: (() => void) | undefined;

  override componentDidUpdate(previous: ModalProps) {
    // Shown again before it was gone, it keeps its promise: someone may wait for it.
    if (this.props.isVisible && !previous.isVisible && !this.tellHidden) {
      this.hidden = new Promise((resolve) => {
        this.tellHidden = resolve;
      });
    }
  }

  override componentWillUnmount() {
    this.tellHidden?.();
  }

  async awaitHide(): Promise<void> {
    await this.hidden;
  }

  private handleHide = () => {
    this.tellHidden?.();
    this.tellHidden = undefined;
    this.props.onModalHide?.();
  };

  override render() {
    const { animationIn = 'slideInUp', animationOut: _animationOut, ...props } = this.props;
    return (
      <Surface {...props} motion={animationIn.startsWith('slide') ? 'slide' : 'fade'} onModalHide={this.handleHide} />
    );
  }
}
