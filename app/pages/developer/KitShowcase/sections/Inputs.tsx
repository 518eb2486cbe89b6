import { digits, IconFont, Input, type Rule, Text } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

const atLeast100: Rule = {
  validator: (value, report) => report(Number(value.replaceAll(',', '')) < 100 ? 'The least amount is ₦100' : ''),
}

export function Inputs() {
  const [password, setPassword] = useState('correct horse')
  const [income, setIncome] = useState('50')
  const [phone, setPhone] = useState('08031647725')
  return (
    <>
      <Specimen title="Input">
        <Input label="Name" placeholder="As on your ID" />
        <Input
          label="Password"
          labelPosition="top"
          inputType="password"
          value={password}
          onChangeText={setPassword}
          brief="At least 8 letters"
        />
        <Input label="City" disabled value="Lagos" rightIcon={<IconFont name="down" />} />
      </Specimen>
      <Specimen title="Input.Base: with a description, read-only, with elements around it" isWide>
        <Input.Base label="E-mail" placeholder="name@example.com" description="We send your statements there" />
        <Input.Base label="BVN" labelPosition="top" editable={false} value="22 *** *** 418" />
        <Input.Base
          label="Account number"
          placeholder="10 digits"
          accept={digits(10)}
          addonInputAfter={<Text color="colorPrimary">Paste</Text>}
        />
      </Specimen>
      <Specimen title="Input.Amount: with its button, small, whole naira with a rule" isWide>
        <Input.Amount label="Amount" placeholder="0.00" payButtonProps={{ title: 'Pay' }} />
        <Input.Amount label="Fee" viewSize="small" payButton={false} value="1250.5" />
        <Input.Amount
          label="Monthly income"
          payButton={false}
          toFixed={0}
          value={income}
          onChangeText={setIncome}
          rules={[atLeast100]}
        />
      </Specimen>
      <Specimen title="Input.Phone and Input.Mask" isWide>
        <Input.Phone label="Phone number" value={phone} onChangeText={setPhone} />
        <Input.Mask label="PIN" placeholder="4 digits" />
      </Specimen>
      <Specimen title="Input.TextArea">
        <Input.TextArea label="What went wrong?" limit={120} placeholder="Tell us in your own words" border />
      </Specimen>
    </>
  )
}
