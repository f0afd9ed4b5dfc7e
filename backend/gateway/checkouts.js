// The pages of the old gateways, as a dialog that asks to approve or decline.
(() => {
  function ask(question) {
    const dialog = document.createElement('dialog');
    const form = Object.assign(document.createElement('form'), { method: 'dialog' });
    const choices = ['Approve', 'Decline'].map((text) =>
      Object.assign(document.createElement('button'), { value: text, textContent: text }),
    );
    form.append(Object.assign(document.createElement('p'), { textContent: question }), ...choices);
    dialog.append(form);
    document.body.append(dialog);
    dialog.showModal();
    return new Promise((resolve) => {
      dialog.onclose = () => {
        dialog.remove();
        resolve(dialog.returnValue === 'Approve');
      };
    });
  }

  window.Razorpay = class {
    constructor(options) {
      this.options = options;
      this.listeners = {};
    }

    on(event, listener) {
      this.listeners[event] = listener;
    }

    async open() {
      const { name, amount, order_id, handler } = this.options;
      if (await ask(`Pay INR ${(amount / 100).toFixed(2)} to ${name}?`))
        handler({ razorpay_order_id: order_id, razorpay_payment_id: `${order_id}-1` });
      else this.listeners['payment.error']?.({ error: { description: 'Declined by the customer' } });
    }
  };

  window.PIL = { load: async () => undefined };
  window.JuspayPaymentsSdk = {
    startApp({ orderDetails }) {
      const { amount, currency, order_id } = JSON.parse(orderDetails);
      void ask(`Pay ${currency} ${amount} for order ${order_id}?`);
    },
  };
})();
