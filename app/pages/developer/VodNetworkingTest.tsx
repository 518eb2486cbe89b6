import RNBridge, { type BridgeMessage, type Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { isIOS } from 'app/utils'
import { Box, Button, px, Text } from 'design-kit'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { formatReply } from './model'

const MEMBER_DETAIL = '/api/cfront/member/getMemberDetailInfo'
const BODY = { queryAccountId: true }

const refreshToken: BridgeMessage = { group: 'vod', id: 'bankSDKManager', args: { key: 'refreshBankToken' } }
const requestMember: BridgeMessage = {
  group: 'vod',
  id: 'VODNetworking',
  args: { key: 'request', method: 'post', path: MEMBER_DETAIL, body: JSON.stringify(BODY) },
}

function useCommand(command: BridgeMessage, waitingText: string) {
  const [isBusy, setIsBusy] = useState(false)
  const [result, setResult] = useState('No request has been sent.')

  const send = async () => {
    if (isBusy) return
    setIsBusy(true)
    setResult(waitingText)
    const reply = await RNBridge.nativeBridge(command).catch((failure: unknown) => failure)
    setResult(formatReply(reply))
    setIsBusy(false)
  }
  return { isBusy, result, send }
}

function ReplyText({ text }: { text: string }) {
  return (
    <Box backgroundColor="colorBackgroundGray" borderRadius="borderRadiusX4" padding="spacingX6">
      <Text
        selectable
        color="colorTextMain"
        fontSize={px(12)}
        lineHeight={px(18)}
        style={{ fontFamily: isIOS() ? 'Menlo' : 'monospace' }}
      >
        {text}
      </Text>
    </Box>
  )
}

function Result({ title, text }: { title: string; text: string }) {
  return (
    <Box gap="spacingX4">
      <Text variant="fontT3_M" color="colorTextMain">
        {title}
      </Text>
      <ReplyText text={text} />
    </Box>
  )
}

/** Drives the partner bank's SDK through the host and shows what it answers. */
export default function VodNetworkingTest({ navigation }: { navigation: Navigation }) {
  const token = useCommand(refreshToken, 'Refreshing Bank Token...')
  const member = useCommand(requestMember, 'Requesting member detail...')

  return (
    <Box flex={1} backgroundColor="colorBackgroundWhite">
      <NavigatorBar title="VOd Networking Test" navigation={navigation} />
      <ScrollView contentContainerStyle={{ padding: px(16), gap: px(16) }}>
        <Text variant="fontT3" color="colorTextNormal">
          Refresh Bank Token first, then request the member detail endpoint. The two actions remain independent so error
          cases can also be tested.
        </Text>
        <Button block title="Refresh Bank Token" loading={token.isBusy} disabled={token.isBusy} onPress={token.send} />
        <Result title="Bank Token Bridge Result" text={token.result} />
        <ReplyText text={`POST ${MEMBER_DETAIL}\n${formatReply(BODY)}`} />
        <Button
          block
          title="Request Member Detail"
          loading={member.isBusy}
          disabled={member.isBusy}
          onPress={member.send}
        />
        <Result title="VODNetworking Bridge Result" text={member.result} />
      </ScrollView>
    </Box>
  )
}
