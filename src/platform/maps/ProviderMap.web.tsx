import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type CSSProperties } from 'react';
import { Image } from 'react-native';

import { createMapHand, type FlatCamera } from './drawn/createMapHand';
import { drawScenery } from './drawn/drawScenery';
import { toFlat, toScreen } from './drawn/projection';
import { useUserPlace } from './drawn/useUserPlace';
import type { MapPoint, ProviderMapProps } from './types';

const MOVE = 400;

/** The steps of the keys, as on a phone's own maps. */
const KEYS: Record<string, (hand: ReturnType<typeof createMapHand>) => void> = {
  ArrowLeft: (hand) => hand.step(-1, 0),
  ArrowRight: (hand) => hand.step(1, 0),
  ArrowUp: (hand) => hand.step(0, -1),
  ArrowDown: (hand) => hand.step(0, 1),
  '+': (hand) => hand.comeNearer({ x: 0, y: 0 }, 1),
  '=': (hand) => hand.comeNearer({ x: 0, y: 0 }, 1),
  '-': (hand) => hand.comeNearer({ x: 0, y: 0 }, -1),
};

/** A browser draws its own plain map, which needs no provider, no key and no network. */
export function ProviderMap(props: ProviderMapProps) {
  const { ref, initialCamera, markers = [], markerImage, onMarkerPress, showsUser = false } = props;
  const frame = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const pins = useRef<HTMLDivElement>(null);
  const user = useUserPlace(showsUser);

  const draw = useEffectEvent((camera: FlatCamera) => {
    const surface = canvas.current;
    const context = surface?.getContext('2d');
    if (!surface || !context || !frame.current) return;
    const { clientWidth: width, clientHeight: height } = frame.current;
    const density = window.devicePixelRatio || 1;
    const [wide, high] = [Math.round(width * density), Math.round(height * density)];
    // Setting a size empties the picture, also when it is the same.
    if (surface.width !== wide) surface.width = wide;
    if (surface.height !== high) surface.height = high;
    context.setTransform(density, 0, 0, density, 0, 0);
    drawScenery(context, { ...camera, width, height });
    for (const pin of Array.from(pins.current?.children ?? [])) {
      const { latitude, longitude } = (pin as HTMLElement).dataset;
      const { x, y } = toScreen(toFlat({ latitude: Number(latitude), longitude: Number(longitude) }), camera);
      (pin as HTMLElement).style.transform = `translate(${x}px, ${y}px)`;
    }
  });
  const tellRest = useEffectEvent((camera: Parameters<NonNullable<typeof props.onRegionChangeComplete>>[0]) =>
    props.onRegionChangeComplete?.(camera),
  );

  const [hand, setHand] = useState<ReturnType<typeof createMapHand>>();
  const begin = useEffectEvent(() => {
    let waiting = 0;
    return createMapHand(initialCamera, {
      onMove(camera) {
        cancelAnimationFrame(waiting);
        waiting = requestAnimationFrame(() => draw(camera));
      },
      onRest: (camera) => tellRest(camera),
    });
  });

  useEffect(() => {
    const element = frame.current;
    if (!element) return undefined;
    const own = begin();
    setHand(own);
    const fromMiddle = ({ clientX, clientY }: MouseEvent) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
    };
    const listeners: { [Name in keyof HTMLElementEventMap]?: (event: HTMLElementEventMap[Name]) => void } = {
      pointerdown: (event) => own.press(event.pointerId, fromMiddle(event)),
      pointermove(event) {
        // Only a finger that moves the map belongs to it; another one may be on a marker.
        if (own.drag(event.pointerId, fromMiddle(event))) element.setPointerCapture(event.pointerId);
      },
      pointerup: (event) => own.release(event.pointerId),
      pointercancel: (event) => own.release(event.pointerId),
      wheel(event) {
        event.preventDefault();
        // A pinch on a touchpad comes as a wheel with the control key, in small steps.
        own.turnWheel(fromMiddle(event), -event.deltaY * (event.ctrlKey ? 0.012 : 0.0025));
      },
      dblclick: (event) => own.comeNearer(fromMiddle(event), 1),
      keydown(event) {
        const act = KEYS[event.key];
        if (!act) return;
        event.preventDefault();
        act(own);
      },
    };
    const entries = Object.entries(listeners) as [string, EventListener][];
    entries.forEach(([name, listener]) => element.addEventListener(name, listener, { passive: false }));
    const sizes = new ResizeObserver(() => draw(own.getCamera()));
    sizes.observe(element);
    return () => {
      own.stop();
      sizes.disconnect();
      entries.forEach(([name, listener]) => element.removeEventListener(name, listener));
    };
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      moveTo: (to, duration = MOVE) => hand?.moveTo(to, duration),
      getCamera: async () => hand?.getMiddle() ?? initialCamera,
    }),
    [hand, initialCamera],
  );

  useEffect(() => {
    if (hand) draw(hand.getCamera());
  }, [hand, markers, user]);

  return (
    <div ref={frame} tabIndex={0} role="application" data-testid="map" style={styles.frame}>
      <canvas ref={canvas} style={styles.canvas} />
      <div ref={pins} style={styles.middle}>
        {user && <div {...placed(user)} data-testid="map_user" style={styles.user} />}
        {markers.map((marker) => (
          <button
            key={marker.id}
            {...placed(marker)}
            type="button"
            aria-label={marker.title}
            data-testid={`map_marker_${marker.id}`}
            onClick={() => !hand?.wasDragged() && onMarkerPress?.(marker.id)}
            style={{ ...styles.marker, zIndex: (marker.scale ?? 1) > 1 ? 1 : 0 }}
          >
            <span style={{ ...styles.picture, scale: marker.scale ?? 1 }}>
              {markerImage && <Image source={markerImage} />}
            </span>
          </button>
        ))}
      </div>
    </div>
  );
}

const placed = ({ latitude, longitude }: MapPoint) => ({
  'data-latitude': latitude,
  'data-longitude': longitude,
});

const styles = {
  frame: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    touchAction: 'none',
    userSelect: 'none',
    cursor: 'grab',
    outlineOffset: -2,
  },
  canvas: { position: 'absolute', width: '100%', height: '100%' },
  middle: { position: 'absolute', left: '50%', top: '50%' },
  user: {
    position: 'absolute',
    width: 16,
    height: 16,
    margin: -11,
    border: '3px solid #fff',
    borderRadius: '50%',
    background: '#1d72c7',
    boxShadow: '0 0 0 8px rgba(29, 114, 199, 0.18), 0 1px 4px rgba(0, 0, 0, 0.4)',
  },
  marker: {
    position: 'absolute',
    width: 0,
    height: 0,
    padding: 0,
    border: 0,
    background: 'none',
    cursor: 'pointer',
  },
  picture: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    translate: '-50% 0',
    transformOrigin: '50% 100%',
    transition: 'scale 0.2s',
  },
} satisfies Record<string, CSSProperties>;
