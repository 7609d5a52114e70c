import { record } from '../recorder';

export async function startMobileAds() {
  record('mobile-ads', 'start');
}
