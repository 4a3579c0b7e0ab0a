package com.zevok.dovra.keystore

import android.security.keystore.KeyGenParameterSpec
import android.security.keystore.KeyProperties
import android.util.Base64
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.KeyFactory
import java.security.KeyPairGenerator
import java.security.KeyStore
import java.security.PrivateKey
import java.security.Signature
import java.security.spec.PKCS8EncodedKeySpec

private const val PROVIDER = "AndroidKeyStore"
private const val KEY_SIZE = 2048

private class MissingKeyException : CodedException("The key store has no key to sign with")

class DovraKeyStoreModule : Module() {
  private val keyStore by lazy { KeyStore.getInstance(PROVIDER).apply { load(null) } }

  override fun definition() = ModuleDefinition {
    Name("DovraKeyStore")

    AsyncFunction("createKey") { tag: String ->
      val specification = KeyGenParameterSpec.Builder(tag, KeyProperties.PURPOSE_SIGN)
        .setKeySize(KEY_SIZE)
        .setDigests(KeyProperties.DIGEST_SHA256)
        .setSignaturePaddings(KeyProperties.SIGNATURE_PADDING_RSA_PKCS1)
        .build()
      val generator = KeyPairGenerator.getInstance(KeyProperties.KEY_ALGORITHM_RSA, PROVIDER)
      generator.initialize(specification)
      return@AsyncFunction toText(generator.generateKeyPair().public.encoded)
    }

    AsyncFunction("sign") { tag: String, text: String ->
      val key = keyStore.getKey(tag, null) as? PrivateKey ?: throw MissingKeyException()
      return@AsyncFunction sign(key, text)
    }

    AsyncFunction("deleteKey") { tag: String ->
      val isThere = keyStore.containsAlias(tag)
      if (isThere) keyStore.deleteEntry(tag)
      return@AsyncFunction isThere
    }

    AsyncFunction("createSoftwarePair") {
      val pair = KeyPairGenerator.getInstance("RSA").apply { initialize(KEY_SIZE) }.generateKeyPair()
      return@AsyncFunction mapOf(
        "publicKey" to toText(pair.public.encoded),
        "privateKey" to toText(pair.private.encoded)
      )
    }

    AsyncFunction("signInSoftware") { privateKey: String, text: String ->
      val specification = PKCS8EncodedKeySpec(Base64.decode(privateKey, Base64.NO_WRAP))
      return@AsyncFunction sign(KeyFactory.getInstance("RSA").generatePrivate(specification), text)
    }
  }

  private fun sign(key: PrivateKey, text: String): String =
    toText(
      Signature.getInstance("SHA256withRSA").run {
        initSign(key)
        update(text.toByteArray())
        sign()
      }
    )

  private fun toText(bytes: ByteArray): String = Base64.encodeToString(bytes, Base64.NO_WRAP)
}
