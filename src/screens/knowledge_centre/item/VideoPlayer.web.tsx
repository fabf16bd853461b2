/** A video that plays at once, under the browser's own controls. */
export const VideoPlayer = ({ uri }: { uri: string }) => (
  <video src={uri} autoPlay controls playsInline style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' }} />
);
