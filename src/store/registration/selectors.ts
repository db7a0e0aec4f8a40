import type { RootState } from '@/store/types';

export const getRegistrationPhone = (state: RootState) => state.registration.phone;
