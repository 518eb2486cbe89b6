/*
 * Asks for the merchant's BVN and hands it to the route as this node's answer. The field's value
 * comes from the page data through `readBvn` and changes through `edit`; validity is derived from
 * it on each render. The foot submits through `confirm`, which gets the answer from a callback,
 * and stays disabled while the BVN is invalid or a submission runs.
 */
import { ok_str } from 'app/utils'
import { digits, Modal, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable } from 'react-native'
import { TextInput, validateBVN } from '../../form'
import { InfoGradientBanner } from '../../form/fields/InfoGradientBanner'
import { NodeElementName, type PageData, useOptimizedRouteNode } from '../../route'
import { SecuritySign } from '../components/SecuritySign'
import { Heading, NodeCard } from '../components/sections'
import {
  NodeFoot,
  NodePage,
  NodeScreen,
  type NodeScreenProps,
  useNodeClicks,
  useNodeFields,
  useNodeSubmit,
} from '../frame'

// UNCONFIRMED(back-end): that the node's one field is `bvn`.
const readBvn = (data: PageData) => ({ bvn: ok_str(data, 'bvn') })

/**
 * Kept apart from the exported screen so that its hooks run below NodeScreen. Clicks are tracked
 * as 'bvnCredit', although the page and its fields go by 'bvn'; the two names are not
 * interchangeable.
 */
function BusinessLoanBVN() {
  const { confirm, isSubmitting } = useNodeSubmit(useOptimizedRouteNode().handleConfirmAndNext)
  const track = useNodeClicks('bvnCredit')
  const [{ bvn }, edit] = useNodeFields('bvn', readBvn)
  // Holds back the error while the merchant types. Five digits show it only once the field loses
  // focus, and focusing again clears it. An empty field shows none, though the button stays
  // disabled.
  const [wasLeft, setWasLeft] = useState(false)
  const isValid = validateBVN(bvn)

  const submit = () =>
    confirm(() => {
      // Inside the callback, so the click is recorded only when `confirm` runs it.
      track(NodeElementName.CONFIRM)
      return { bvn }
    })

  function explain() {
    // Help is tracked as well, but it leaves the field and its value alone.
    track(NodeElementName.GET_BVN_NUMBER)
    Modal.alert({
      title: 'How to get your BVN',
      content: 'Dial *565*0# from the phone number that you used for your BVN.',
      okText: 'Got it',
    })
  }

  return (
    <NodePage
      title="BVN Verification"
      onQuit={() => track(NodeElementName.QUIT)}
      bottomContent={
        <NodeFoot disabled={!isValid || isSubmitting} onSubmit={submit} onSkipLog={() => track(NodeElementName.SKIP)} />
      }
    >
      <InfoGradientBanner />
      <Heading title="Bank Verification Number">
        We use your BVN to confirm who you are. It gives us no access to your bank accounts.
      </Heading>
      <NodeCard paddingBottom="spacingX8">
        <TextInput
          label="BVN"
          placeholder="Enter your 11-digit BVN"
          keyboardType="number-pad"
          accept={digits(11)}
          value={bvn}
          error={wasLeft && bvn && !isValid ? 'Please enter a valid BVN (11 digits)' : undefined}
          onChangeText={bvn => edit({ bvn })}
          onFocus={() => setWasLeft(false)}
          onBlur={() => setWasLeft(true)}
        />
        <Pressable accessibilityRole="link" hitSlop={{ top: 12, bottom: 14 }} onPress={explain}>
          <Text variant="fontT2" color="colorPrimary" marginHorizontal="spacingX8">
            Don't know your BVN?
          </Text>
        </Pressable>
      </NodeCard>
      <SecuritySign />
    </NodePage>
  )
}

export default function BusinessLoanNodeBvn(screen: NodeScreenProps) {
  return (
    <NodeScreen {...screen} pageName="bvn">
      <BusinessLoanBVN />
    </NodeScreen>
  )
}
