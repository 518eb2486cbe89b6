/*
 * Checks the value readers and the model base through the index of `app/utils`, so its exports are
 * covered as well. One sample reply serves the path getters; the rest use literals.
 */
import { expect, test, vi } from 'vitest'
import {
  fromJson,
  is_obj,
  is_str,
  nn_arr,
  nn_int,
  nn_num,
  nn_str,
  ok_any,
  ok_arr,
  ok_int,
  ok_num,
  ok_obj,
  ok_str,
  VXModel,
} from '..'

const reply = { data: { list: [{ price: 12.5, name: 'Data' }], count: '3', none: null } }

test('a path gives a value of the getter’s type, or the fallback', () => {
  expect(ok_num(reply, 'data.list.0.price')).toBe(12.5)
  expect(ok_int(reply, 'data.list.0.price')).toBe(12)
  expect(ok_str(reply, 'data.list.0.name')).toBe('Data')
  expect(ok_arr(reply, 'data.list')).toHaveLength(1)
  expect(ok_any(reply, 'data.count')).toBe('3')

  // `count` is the text "3". The `ok_` getters never convert, so it yields the fallback, while
  // `nn_num` would return 3.
  expect([ok_num(reply, 'data.count'), ok_num(reply, 'data.count', 9)]).toEqual([0, 9])
  expect([ok_str(reply, 'data.list.4.name'), ok_str(undefined, 'a.b', '-')]).toEqual(['', '-'])
  // A list is no record and a record no list, so each gets the empty fallback; null counts as
  // missing.
  expect([ok_arr(reply, 'data'), ok_obj(reply, 'data.list'), ok_any(reply, 'data.none')]).toEqual([[], {}, undefined])
})

test('a record is read whether it comes as it is or as JSON text', () => {
  expect([fromJson('{"id":7}'), fromJson({ id: 7 }), fromJson('{"id"'), fromJson('')]).toEqual([
    { id: 7 },
    { id: 7 },
    undefined,
    undefined,
  ])
})

test('single values', () => {
  expect([nn_num('12.5'), nn_num(''), nn_num('x', 4), nn_int(7.9), nn_str(undefined), nn_str(7), nn_str({})]).toEqual([
    12.5,
    0,
    4,
    7,
    '',
    '7',
    '',
  ])
  expect(nn_arr(null)).toEqual([])
  expect([is_obj({}), is_obj({}, true), is_obj([]), is_obj(null), is_str(''), is_str('', true)]).toEqual([
    true,
    false,
    false,
    false,
    true,
    false,
  ])
})

// `init` runs the two hooks after construction, when the field initialisers are done. Called from
// the base constructor, their results would be overwritten by those initialisers. Here -5 is read,
// raised to 0, and only then put into `text`.
test('a model reads its fields, then derives what the screen shows', () => {
  class Plan extends VXModel {
    amount = ok_num(this.data, 'amount')
    text = ''
    override overrideInitStorageProps() {
      this.amount = Math.max(this.amount, 0)
    }
    override overrideInitCalculationProps() {
      this.text = `₦${this.amount}`
    }
  }
  const onEvent = vi.fn()
  const plan = Plan.init({ amount: -5 }, undefined, onEvent)
  // An empty record is not valid data, yet the model still builds, with fallbacks in its fields.
  expect([plan.text, plan.isValidData, Plan.init({}).isValidData, Plan.init(null).text]).toEqual([
    '₦0',
    true,
    false,
    '₦0',
  ])
  plan.handle('deposit', 100)
  expect(onEvent).toHaveBeenCalledWith('deposit', 100)
})
