/*
 * Posts a reviewed send to one of two endpoints, depending on whether it carries an address, and
 * reads a transaction_id from either answer. Amounts stay Decimals until the body is built and
 * leave as text, so a fee of 0.00001 goes out as '0.00001'.
 */
import { request } from 'packages/network';
import { text } from 'packages/network/form';
import type { GreetingCard, Send } from '../routes';
import type { SendFigures } from './figures';

const answer = { data: { transaction_id: text } };

/** What the customer has read on the review, and nothing else. */
export type ReviewedSend = Send & SendFigures & { isFree: boolean; greetingCard?: GreetingCard };

/**
 * The fee is sent in full even for a free send; the quota flag alone carries the waiver.
 * travel_rule needs both name and residential address, and with just one of them it stays an empty
 * object.
 */
const toAddress = ({
  address,
  memo,
  fullName,
  residentialAddress,
  walletChild,
  amount,
  fee,
  extraFees,
  isFree,
}: ReviewedSend) =>
  request({
    method: 'POST',
    url: '/v3/wallet/sendout',
    answer,
    data: {
      payload: {
        additionalFees: extraFees.map((extra) => ({ id: extra.id, amount: extra.amount.toFixed() })),
        currency: walletChild.tokenSymbol,
        fee_amount: fee.toFixed(),
        is_use_staking_benefit_quota: isFree,
        to_address: {
          address,
          memo: memo || null,
          travel_rule: fullName && residentialAddress ? { address: residentialAddress, name: fullName } : {},
        },
        transfer_amount: amount.toFixed(),
      },
    },
  });

const toCustomer = ({ username, greetingCard, walletChild, amount }: ReviewedSend) =>
  request({
    method: 'POST',
    url: '/v3/wallet/internal-transfer',
    answer,
    data: {
      payload: {
        currency: walletChild.tokenSymbol,
        message: greetingCard?.message,
        theme_image: { title: greetingCard?.themeImageTitle, url: greetingCard?.themeImage },
        transfer_amount: amount.toFixed(),
        username,
      },
    },
  });

/**
 * An address wins over a username when both are set, and an empty address counts as none.
 */
export const postSend = (send: ReviewedSend) => (send.address ? toAddress(send) : toCustomer(send));
