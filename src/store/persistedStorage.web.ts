export { sharedItem as persistedStorage } from '@/store/tabs/sharedItem';
