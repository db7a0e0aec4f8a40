import { ADJUST_SET_ADID, ADJUST_SET_GOOGLEADID, ADJUST_SET_IDFA } from '@/core/store/actionTypes';
import { encodeForm } from '@/core/request/encodeForm';
import { attributionData } from '@/store/adjust/adjustRequests';

export const setAdjustADID = (adid = '') => ({ type: ADJUST_SET_ADID, payload: { adid } });
export const setAdjustIDFA = (idfa = '') => ({ type: ADJUST_SET_IDFA, payload: { idfa } });
export const setAdjustGOOGLEADID = (gAdid = '') => ({ type: ADJUST_SET_GOOGLEADID, payload: { gAdid } });

export interface AdjustData {
  adjust_device_id: string;
  idfa?: string;
  google_ad_id?: string;
}

/** Tells the server by which ids the attribution service knows this device. */
export const sendAdjustData = (data: AdjustData) =>
  attributionData({
    endpoint: 'manager/addAnalyticsData/',
    data: encodeForm({ ...data }),
    isBackground: true,
  });
