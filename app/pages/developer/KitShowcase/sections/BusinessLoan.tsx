/*
 * Shows the shared pieces of the business loan pages: its bar, page title, icons and dialogs.
 * Everything stands inside GlobalModalContainer, because the dialogs are opened by plain function
 * calls and are not part of the tree rendered here. The buttons only start those calls and keep no
 * state.
 */
import { PageTitle } from 'app/pages/businessLoan/landing/components'
import { showAddressBusinessErrorModal } from 'app/pages/businessLoan/shared/businessInfo/AddressBusinessErrorModal'
import { getAddressBusinessPreVerifyMessage } from 'app/pages/businessLoan/shared/businessInfo/addressErrors'
import { iconNames, NavigationBar, SvgIcon, WarningCircleIcon } from 'app/pages/businessLoan/shared/components'
import { GlobalModalContainer, showFeatureOfflineModal } from 'app/pages/businessLoan/shared/dialogs'
import { showGeneralDialog } from 'app/pages/businessLoan/spare/shared/generalDialog'
import { Button, useTheme } from 'design-kit'
import { Specimen } from '../Specimen'

/**
 * Returns what the modal call returns; the button drops that result with void, since nothing here
 * depends on how the dialog ends.
 */
const refuseAddress = () => showAddressBusinessErrorModal('50100053', getAddressBusinessPreVerifyMessage())

/**
 * Asks for two dialogs in the same tick without waiting for the first to be closed, so it
 * exercises how the dialog code deals with a second request.
 */
function queueTwo() {
  showGeneralDialog({ title: 'Leave?', message: 'Your draft is kept.', confirmText: 'Leave', cancelText: 'Stay' })
  // Has an icon in place of a title and a single labelled button, unlike the request before it.
  showGeneralDialog({ icon: <WarningCircleIcon />, message: 'This one waited for its turn.', confirmText: 'Got it' })
}

export function BusinessLoan() {
  // The whole theme object is handed to NavigationBar, not just the name of the theme.
  const theme = useTheme()
  return (
    <GlobalModalContainer>
      <Specimen title="NavigationBar" isWide>
        <NavigationBar
          title="Raise the limit of your business loan today"
          titleAlign="left"
          theme={theme}
          showCustomerService={false}
          onBack={() => {}}
        />
      </Specimen>
      <Specimen title="PageTitle">
        <PageTitle />
      </Specimen>
      <Specimen title="SvgIcon" inRow>
        {iconNames.map(name => (
          <SvgIcon key={name} name={name} size={32} />
        ))}
      </Specimen>
      <Specimen title="Dialogs" inRow>
        <Button size="small" title="A refused address" onPress={() => void refuseAddress()} />
        <Button size="small" title="Two in turn" onPress={queueTwo} />
        <Button size="small" title="Upgrade prompt" onPress={() => showFeatureOfflineModal()} />
      </Specimen>
    </GlobalModalContainer>
  )
}
