import RNBridge from 'app/bridge'

export const TRANSACTION_PROTECTION_EVENTS = {
  mainPage: {
    view: 'TransactionProtection_MainPage_View',
    largeClick: 'TransactionProtection_MainPage_Large_Click',
    nightClick: 'TransactionProtection_MainPage_Night_Click',
    locationClick: 'TransactionProtection_MainPage_Location_Click',
    ussdClick: 'TransactionProtection_MainPage_USSD_Click',
    qaClick: 'TransactionProtection_MainPage_QA_Click',
  },
  locationGuard: {
    view: 'TransactionProtection_LocationGuard_View',
    addClick: 'TransactionProtection_LocationGuard_Add_Click',
    agreeBoxClick: 'TransactionProtection_LocationGuard_AgreeBox_Click',
    termsClick: 'TransactionProtection_LocationGuard_Terms_Click',
    mainButtonClick: 'TransactionProtection_LocationGuard_MainButton_Click',
    confirmPopUpView: 'TransactionProtection_LocationGuard_ConfirmPopUp_View',
    confirmPopUpKeepOnClick: 'TransactionProtection_LocationGuard_ConfirmPopUp_Keepon_Click',
    confirmPopUpTurnOffClick: 'TransactionProtection_LocationGuard_ConfirmPopUp_Turnoff_Click',
    confirmPopUpCloseClick: 'TransactionProtection_LocationGuard_ConfirmPopUp_Close_Click',
  },
  ussd: {
    view: 'TransactionProtection_USSD_View',
    switchClick: 'TransactionProtection_USSD_Switch_Click',
    lockPopUpView: 'TransactionProtection_USSD_LockPopUp_View',
    lockPopUpCancelClick: 'TransactionProtection_USSD_LockPopUp_Cancel_Click',
    lockPopUpLockClick: 'TransactionProtection_USSD_LockPopUp_Lock_Click',
    lockPopUpCloseClick: 'TransactionProtection_USSD_LockPopUp_Close_Click',
    enablePopUpView: 'TransactionProtection_USSD_EnablePopUp_View',
    enablePopUpCancelClick: 'TransactionProtection_USSD_EnablePopUp_Cancel_Click',
    enablePopUpEnableClick: 'TransactionProtection_USSD_EnablePopUp_Enable_Click',
    enablePopUpCloseClick: 'TransactionProtection_USSD_EnablePopUp_Close_Click',
  },
} as const

const { mainPage } = TRANSACTION_PROTECTION_EVENTS

/** The screens that the home opens. If a link contains two of the names, the first entry wins. */
const SCREENS = [
  { name: 'LocationGuard', click: mainPage.locationClick },
  { name: 'NightGuard', click: mainPage.nightClick },
  { name: 'LargeTransaction', click: mainPage.largeClick },
  { name: 'UssdTransactionLock', click: mainPage.ussdClick },
] as const

export const resolveRnRouteName = (jumpPath: string | undefined) =>
  SCREENS.find(({ name }) => jumpPath?.includes(name))?.name

export const getMainPageClickEvent = (routeName: string | undefined) =>
  SCREENS.find(({ name }) => name === routeName)?.click

export const getUssdPageElementName = (switchFlag: number | undefined) => (switchFlag === 1 ? 'Locked' : 'Available')

/** These events have no type and no screen name. */
export const trackTransactionProtectionEvent = (eventName: string, params?: object) =>
  RNBridge.logEvent(eventName, params)
