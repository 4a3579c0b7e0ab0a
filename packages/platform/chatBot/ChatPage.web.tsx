import { useNobodyAnswers } from 'packages/platform/embeddedPage/useNobodyAnswers';
import { useEffect, useRef } from 'react';
import type { ChatPageProps } from './types';

/** The browser's form. A frame that cannot load tells nobody, so the service is asked once more beside it. */
export function ChatPage({ address, title, onLoad, onFailed, onMessage }: ChatPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useNobodyAnswers(address, onFailed);
  useEffect(() => {
    const listener = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) onMessage(data);
    };
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [onMessage]);
  return (
    <iframe
      ref={frame}
      title={title}
      src={address}
      onLoad={onLoad}
      // It keeps a conversation of its own, and may not lead the whole page elsewhere.
      sandbox="allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox"
      style={{ border: 0, position: 'absolute', width: '100%', height: '100%' }}
    />
  );
}
