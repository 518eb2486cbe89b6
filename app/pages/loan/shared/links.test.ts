/*
 * Exercises both link helpers against the simulated host: `gotoPage` is judged by the pages that
 * the host records, `ownPath` by what it returns.
 */
import { expect, test } from 'vitest'
import { host } from '../../../../simulator/testing'
import { gotoPage, ownPath } from './links'

const screenLink = (name: string) => `arouter://coreImpl/rn_host?rn_module_name=${name}`

// The last row has parameters but no link, so nothing may open. `expect.anything()` merely demands
// parameters that are neither null nor undefined.
test.each([
  ['0', '/card/home', 'cardNo=12&name=A%20B', { path: '/card/home', params: { cardNo: '12', name: 'A B' } }],
  ['2', 'https://m.kovalo.example/rules', '', { path: '/common/webview', params: expect.anything() }],
  ['6', 'LoanRepayMix', 'billId=3', { path: screenLink('LoanRepayMix'), params: { billId: '3' } }],
  ['0', '', 'cardNo=12', undefined],
])('a button of type "%s" leads to "%s"', (jumpType, link, jumpParams, page) => {
  gotoPage(jumpType, link, jumpParams)
  expect(host.pages).toEqual(page ? [page] : [])
})

// One leading slash passes, query included; a second slash or a backslash after it does not.
test.each([
  ['/kovalo-card/result?from=1', true],
  ['https://evil.example', false],
  ['//evil.example', false],
  ['/\\evil.example', false],
  ['@evil.example', false],
  ['', false],
  [undefined, false],
])('the start parameter "%s" is a path of our own: %s', (link, isOurs) => {
  expect(ownPath(link)).toBe(isOurs ? link : undefined)
})
