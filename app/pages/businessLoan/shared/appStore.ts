export { openAppStore, openKovaloAppStoreForUpdate } from 'app/bridge/appStore'
