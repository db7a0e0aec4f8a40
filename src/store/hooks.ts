import { useDispatch, useSelector } from 'react-redux';

import type { AppDispatch, RootState } from '@/store/types';

export const useAppDispatch = () => useDispatch() as unknown as AppDispatch;
export const useAppSelector = useSelector.withTypes<RootState>();
