/*
 * Shows the details linked to the member's BVN and fetches them anew on request. The values on
 * display come from the route's parameters, not from a request. The Update button first opens a
 * dialog about delays at the bank; confirming it starts the refresh, and a reply with data opens
 * the result screen with the new values. Errors are shown in an alert, except those that are left
 * to the host.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { Card } from 'app/components'
import { isLeftToHost } from 'app/request'
import { ok_str, useOneAtATime } from 'app/utils'
import { Button, Flex, IconFont, Modal, px, Separator, Text } from 'design-kit'
import { useEffect } from 'react'
import { Details } from '../components/Details'
import { SecurityPage } from '../components/SecurityPage'
import { reasonOf } from '../failures'
import { refreshBvnInfo } from './memberService'
import { birthOf } from './model'

type Props = {
  navigation: Navigation
  route: { params?: { bvn?: string; name?: string; gender?: string; birthday?: string } }
}

export default function UpdateUserInfoByBvn({ navigation, route: { params } }: Props) {
  // `isRunning` drives the button's loading state, so the request has to go through `run` for the
  // button to show progress.
  const { run, isRunning } = useOneAtATime()
  // The keys double as the labels on screen. If at least one value is filled, all three rows are
  // shown, including the empty ones. If all are empty, the card lists just the names of the
  // details that will be updated.
  const values = {
    'Full Name': ok_str(params, 'name'),
    Gender: ok_str(params, 'gender'),
    'Day of Birth': ok_str(params, 'birthday'),
  }

  useEffect(() => RNBridge.setIOSStatusBarStyle(false), [])

  // Runs only after the member has confirmed the dialog. The two handlers of `then` are
  // alternatives: the second sees a failed refresh, not an error thrown by the first.
  const loadData = () =>
    void run(refreshBvnInfo).then(
      reply => {
        // A reply without data ends here without a message, and the member stays on this screen.
        if (!reply?.data) return
        const { fullName, gender, birthday, bvnHide } = reply.data
        // The parameter names differ from those of the reply: `gender` is sent as `gendar`,
        // `birthday` as `birth` and `bvnHide` as `bvn`. The result screen reads exactly these
        // names.
        navigation.navigate('UpdateBvnResult', {
          fullName,
          gendar: gender === '1' ? 'Male' : 'Female',
          birth: birthOf(birthday),
          bvn: bvnHide,
        })
      },
      error =>
        !isLeftToHost(error) && Modal.alert({ title: 'Update failed', content: reasonOf(error), okText: 'Confirm' }),
    )

  // Only opens the dialog. The request starts from `onOk`, so choosing 'Later' sends nothing.
  const update = () =>
    Modal.confirm({
      title: 'Tips',
      content:
        'If you have already updated your personal information at the bank where you registered for your BVN, please note that there may be a delay in updating the information in the bank system. You can try again after some time.',
      cancelText: 'Later',
      okText: 'Update',
      onOk: loadData,
    })

  return (
    <SecurityPage title="Update Information">
      <Card gap="spacingX8" marginBottom="spacingX12">
        <Text variant="fontT3" color="colorTextNormal" lineHeight={px(20)}>
          Below are the details linked to your BVN account. Please ensure that you visit the bank where you registered
          for your BVN to update your information before proceeding.
        </Text>
        <Flex gap="spacingX4">
          <Flex
            gap="spacingX2"
            paddingVertical="spacingX2"
            paddingHorizontal="spacingX4"
            borderRadius="borderRadiusX6"
            backgroundColor="colorSuccess"
          >
            <IconFont name="Security" size={px(14)} color="#FFFFFF" />
            <Text variant="fontT2_M" color="iconWhite">
              BVN
            </Text>
          </Flex>
          <Text variant="fontT4_M" color="colorTextMain">
            {ok_str(params, 'bvn')}
          </Text>
        </Flex>
        <Separator thin />
        {Object.values(values).some(Boolean) ? (
          <Details values={values} />
        ) : (
          ['• Full Name', '• Day of Birth', '• Gender'].map(line => (
            <Text key={line} variant="fontT3" color="colorTextMain">
              {line}
            </Text>
          ))
        )}
      </Card>
      <Button block title="Update" loading={isRunning} onPress={update} />
    </SecurityPage>
  )
}
