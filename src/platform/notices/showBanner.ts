import type { LocalNotice } from './types';

const SHOWN_FOR = 6000;

const LOOK = `position: fixed; top: 8px; left: 50%; transform: translateX(-50%); z-index: 100000;
  width: min(390px, calc(100% - 16px)); padding: 12px 16px; border: 0; border-radius: 12px; text-align: left;
  font: 14px/1.4 system-ui, sans-serif; color: #222; background: #fff; box-shadow: 0 4px 20px rgba(0, 0, 0, .3)`;

/** A notice as a phone shows it over any app. It belongs to the phone, so it isn't drawn by the app's own kit. */
export function showBanner({ title, message }: LocalNotice, onPress: () => void) {
  if (typeof document === 'undefined') return;
  const banner = document.createElement('button');
  banner.style.cssText = LOOK;
  banner.dataset.testid = 'phone_notice';
  banner.innerText = `${title}\n${message}`;
  banner.onclick = () => {
    banner.remove();
    onPress();
  };
  document.body.append(banner);
  setTimeout(() => banner.remove(), SHOWN_FOR);
}
