import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { Card } from 'app/components'
import { toastSorry } from 'app/request'
import { mediumFont, useOneAtATime } from 'app/utils'
import { Box, Button, Modal, px, Text, Toast } from 'design-kit'
import { Details } from '../components/Details'
import { SecurityPage } from '../components/SecurityPage'
import { PlatformIcon } from './components/PlatformIcon'
import { formatTime } from './model'
import { type LoginAuthRelation, remove } from './service'

export default function LoginAuthorManagementDetail({
  navigation,
  route,
}: {
  navigation: Navigation
  /** `onUnbind` is called before the platform is unbound: the list is stale from then on. */
  route: { params?: LoginAuthRelation & { onUnbind?: () => void } }
}) {
  const { onUnbind, ...relation } = route.params ?? {}
  const { authorizedId, merchantName = 'This platform', iconUrl, createTime } = relation
  const { run } = useOneAtATime()

  const unbind = () =>
    void run(() => {
      onUnbind?.()
      return withPageLoading(() => remove(relation))
    }).then(reply => {
      if (!reply) return
      Toast.success({ content: 'Removed' })
      RNBridge.pop(navigation)
    }, toastSorry)

  const ask = () =>
    Modal.confirm({
      title: 'Remove this platform?',
      content: `${merchantName} will no longer be able to read your information, and you will no longer sign in there with Kovalo.`,
      okText: 'Remove',
      onOk: unbind,
    })

  return (
    <SecurityPage
      title="Authorization Details"
      foot={<Button block type="secondary" title="Remove Access" disabled={!authorizedId} onPress={ask} />}
    >
      <Box alignItems="center" gap="spacingX6" marginVertical="spacingX12">
        <PlatformIcon uri={iconUrl} size={56} />
        <Text color="colorTextMain" style={mediumFont(px(18), undefined, 'center')}>
          {merchantName}
        </Text>
      </Box>
      <Card gap="spacingX8">
        <Details values={{ 'Authorized on': formatTime(createTime), 'May access': 'Your personal information' }} />
      </Card>
    </SecurityPage>
  )
}
