import { PermissionsRequester } from '@/features/permissions/PermissionsRequester';

/** The sheets over the orders list, for shops and couriers alike. Each decides by itself when it shows. */
export function ListSheets() {
  return <PermissionsRequester />;
}
